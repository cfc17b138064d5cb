#pragma once
#include <string>
#include <string_view>

// Generates sounds for a game that has none of its own: a click, whistles, the crowd, and a quiet tune for every other
// name.
namespace sample::sounds {

bool has(std::string_view name);
// Returns the full path of the sound, which is generated at the first call and kept in the folder. Returns "" if it
// cannot be written.
std::string make(std::string_view name, const std::string& folder);

}  // namespace sample::sounds
