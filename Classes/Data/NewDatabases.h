#pragma once
#include <string>

namespace config {

inline constexpr const char* kDefaultKey = "907381";  // key of the databases, if the settings have none

// Returns whether the databases in the folder can be read, and have only tables and indexes, so that nothing in them
// runs code. Missing files are ignored. Any thread may call this function.
bool areReadable(const std::string& folder);

}  // namespace config
