#pragma once
#include <string>

namespace config {

inline constexpr const char* kDefaultKey = "907381";  // of the databases, if the settings name none

// Whether those of the databases that lie in the folder can be read, and hold tables alone: nothing in them that runs.
// Any thread.
bool areReadable(const std::string& folder);

}  // namespace config
