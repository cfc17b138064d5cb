#pragma once
#include <string_view>
#include <unordered_map>

#include "engine/draw/picture.h"

// A font made of pictures. Its file has lines of "kind name=value name=value ...":
//   common lineHeight=    height of a line in pixels
//   page file=            its picture, in the folder of the font or anywhere
//   char id= x= y= width= height= xoffset= yoffset= xadvance=   a character: code point, its rectangle in the picture,
//                         offset from the pen (at the top of the line) to its upper left corner, and the pen's advance
//   kerning first= second= amount=
struct BitmapFont : Object {
  struct Sign {
    Rect part;
    float x = 0, y = 0, advance = 0;
  };
  Ref<Picture> page;
  float line = 0;
  std::unordered_map<char32_t, Sign> signs;
  std::unordered_map<uint64_t, float> kerning;  // first << 32 | second

  static Ref<BitmapFont> load(std::string_view name);  // returns the same font for the same name; null if it is missing
  static Ref<BitmapFont> parse(std::string_view text, std::string_view name);
  static void dropUnused();
};
