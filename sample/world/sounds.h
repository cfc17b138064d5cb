#pragma once
#include <string>
#include <string_view>

// Sounds for a game without its own: a click, whistles, the crowd, and a quiet tune for every other name.
namespace sample::sounds {

bool has(std::string_view name);
// Makes it when it is first asked for and keeps it in the folder. The full path; "" when it cannot be written.
std::string make(std::string_view name, const std::string& folder);

}  // namespace sample::sounds
