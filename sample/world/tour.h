#pragma once
#include <string>

namespace sample {

// Shows every screen to a player of the sample world and leaves a picture of each in the folder; says on the way what
// it does. False when a picture could not be written.
bool tour(const std::string& folder, const std::string& world, const std::string& server);

}  // namespace sample
