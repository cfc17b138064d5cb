#pragma once
#include <string>
#include <string_view>

// Makes picture fonts: "title_font.fnt" describes the characters on the picture "title_font.fnt.png". A font for words
// contains all characters of those text tables of the game that use it, so new texts need no change here.
namespace painter {

bool isFont(std::string_view fileName);
std::string fontText(std::string_view fileName);

bool isFontPage(std::string_view fileName);
std::string fontPage(std::string_view fileName);  // returns the picture as SVG text

}  // namespace painter
