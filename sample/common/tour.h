#pragma once
#include <string>

namespace sample {

// Shows every screen and leaves a picture of each in the folder; says on the way what it does. False when a picture
// could not be written.
bool tour(const std::string& folder);

}  // namespace sample
