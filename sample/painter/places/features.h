#pragma once
#include <string_view>

namespace painter {

// Returns the title of the feature whose pictures begin with this word, or "" if it is unknown.
std::string_view featureOf(std::string_view pictureName);

}  // namespace painter
