#pragma once
#include <string_view>

namespace painter {

// What the part of the game is called whose pictures begin with this word, as its titles say it; "" when unknown.
std::string_view featureOf(std::string_view pictureName);

}  // namespace painter
