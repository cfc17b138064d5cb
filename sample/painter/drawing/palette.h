#pragma once
#include <array>

#include "sample/painter/drawing/canvas.h"

namespace painter {

constexpr Colour kWhite = 0xFFFFFF;
constexpr Colour kNight = 0x040D15;   // outlines and shadows
constexpr Colour kDusk = 0x0A1B28;    // the dark end of a plate's gradient
constexpr Colour kIce = 0xA9E8FF;     // lit edges
constexpr Colour kMist = 0x9CBFD0;    // less important text
constexpr Colour kOrange = 0xFFA53A;  // things that are chosen

struct Tone {
  Colour light, dark;
};

// Colours of players and things by the number of their stars; 9 is for glory.
constexpr std::array<Tone, 10> kStars{{{0x9CBFD0, 0x3B5566},
                                       {0xC6D3DB, 0x6F8390},
                                       {0x7BE08A, 0x1F8F46},
                                       {0x6CC4FF, 0x1D66C8},
                                       {0xCF9BFF, 0x6B33C4},
                                       {0xFFD36A, 0xE07A12},
                                       {0xFF8A78, 0xC3201F},
                                       {0xFF9ED2, 0xC22778},
                                       {0xFFE9A6, 0x3A2A12},
                                       {0xFFF6DC, 0xC9952C}}};

// Returns a named colour for tiles, ribbons and lights: "blue", "green", ...; steel for an unknown name.
Tone tileTone(std::string_view name);

}  // namespace painter
