#include "Scenes/Common/Labels/OneLine.h"

#include "engine/base/text.h"
#include "engine/draw/label.h"

std::string oneLine(const std::string& text, float fontSize, float width) {
  constexpr size_t kMostSigns = 200;  // more than any line holds
  const std::u32string signs = codePoints(text).substr(0, kMostSigns);
  const auto first = [&](size_t count) {
    std::string line;
    for (size_t i = 0; i < count; ++i) line += signs[i] < U' ' ? " " : utf8(signs[i]);
    return line;
  };
  const auto fits = [&](const std::string& line) { return measureText(line, fontSize).width <= width; };
  if (std::string whole = first(signs.size()); fits(whole)) return whole;
  size_t fitting = 0;
  for (size_t tooMany = signs.size(); tooMany - fitting > 1;) {
    const size_t count = (fitting + tooMany) / 2;
    (fits(first(count) + "…") ? fitting : tooMany) = count;
  }
  return first(fitting) + "…";
}
