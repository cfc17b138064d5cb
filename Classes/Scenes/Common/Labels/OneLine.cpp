/*
 * Cuts typed text to a single line of limited width. The longer oneLine() lets the shorter one
 * blank the control characters, finds by bisection how many code points fit together with "…", and
 * then steps back until the cut splits no emoji, flag or accented letter.
 */
#include "Scenes/Common/Labels/OneLine.h"

#include <algorithm>

#include "engine/base/text.h"
#include "engine/draw/label.h"

namespace {

// Whether the code point belongs to the character before it: accents, variants, colours of skin, and parts of a
// combined emoji.
bool isAddition(char32_t point) {
  constexpr struct {
    char32_t first, last;
  } kAdditions[] = {{0x0300, 0x036F}, {0x0591, 0x05BD},   {0x064B, 0x065F},  {0x0E31, 0x0E31}, {0x0E34, 0x0E3A},
                    {0x0E47, 0x0E4E}, {0x0900, 0x0903},   {0x093A, 0x094F},  {0x200D, 0x200D}, {0x20D0, 0x20FF},
                    {0xFE00, 0xFE0F}, {0x1F3FB, 0x1F3FF}, {0xE0020, 0xE007F}};
  return std::ranges::any_of(kAdditions, [=](const auto& all) { return point >= all.first && point <= all.last; });
}

bool isFlagLetter(char32_t point) { return point >= 0x1F1E6 && point <= 0x1F1FF; }  // two of them make a flag

// Tells whether a cut before signs[place] would split a character.
bool isWithin(const std::u32string& signs, size_t place) {
  if (place == 0 || place >= signs.size()) return false;
  if (isAddition(signs[place]) || signs[place - 1] == 0x200D) return true;
  // Flag letters pair up from the start of their run, so an odd number before the place means the
  // middle of a flag: in a run of four, places 1 and 3 are inside, place 2 is not.
  size_t letters = 0;
  while (letters < place && isFlagLetter(signs[place - 1 - letters])) ++letters;
  return isFlagLetter(signs[place]) && letters % 2 == 1;
}

}  // namespace

std::string oneLine(std::string text) {
  std::ranges::replace_if(
      text, [](unsigned char sign) { return sign < ' '; }, ' ');
  return text;
}

std::string oneLine(const std::string& text, float fontSize, float width) {
  constexpr size_t kMostSigns = 200;  // more than any line holds
  const std::u32string signs = codePoints(oneLine(text)).substr(0, kMostSigns);
  const auto first = [&](size_t count) {
    std::string line;
    for (size_t i = 0; i < count; ++i) line += utf8(signs[i]);
    return line;
  };
  const auto fits = [&](const std::string& line) { return measureText(line, fontSize).width <= width; };
  if (std::string whole = first(signs.size()); fits(whole)) return whole;
  size_t fitting = 0;
  // "fitting" is a count that fits, or 0, and "tooMany" one that doesn't. If 6 of 10 signs fit,
  // the loop tries 5, 7 and 6.
  for (size_t tooMany = signs.size(); tooMany - fitting > 1;) {
    const size_t count = (fitting + tooMany) / 2;
    (fits(first(count) + "…") ? fitting : tooMany) = count;
  }
  while (isWithin(signs, fitting)) --fitting;
  return first(fitting) + "…";
}
