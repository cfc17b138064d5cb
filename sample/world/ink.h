#pragma once
#include <array>

#include "engine/scene/geometry.h"

namespace sample {

// The sample's rows and plates are too dark for some of the game's text colours. Returns a lighter colour for these.
inline Color readableInk(Color color) {
  const auto [r, g, b] = std::array<int, 3>{color.r, color.g, color.b};
  if (r >= 165 && g <= 65 && b <= 60) return {255, 84, 72};
  if (r <= 30 && g >= 160 && g <= 200 && b <= 50) return {64, 220, 84};
  if (r <= 60 && g <= 120 && b >= 180) return {79, 180, 245};
  if (r >= 120 && r <= 170 && g <= 60 && b >= 200) return {200, 140, 255};
  if (r >= 200 && r <= 215 && g >= 100 && g <= 110 && b <= 30) return {255, 165, 58};
  return color;
}

// Returns a darker colour for grey placeholders, which are too light for the sample's pale edit boxes.
inline Color inkOnPale(Color color) { return color == colors::grey ? Color{72, 100, 118} : color; }

}  // namespace sample
