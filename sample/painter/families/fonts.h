#pragma once
#include <string>
#include <string_view>

// Picture fonts: "title_font.fnt" describes the signs on the picture "title_font.fnt.png". A font of words holds the
// signs that the game's text tables use, so a new text brings its signs along.
namespace painter {

bool isFont(std::string_view fileName);
std::string fontText(std::string_view fileName);

bool isFontPage(std::string_view fileName);
std::string fontPage(std::string_view fileName);  // the drawing

}  // namespace painter
