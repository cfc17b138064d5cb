/*
 * Finds a pair of light and dark colours by its name, with a linear search through a constant
 * table.
 */
#include "sample/painter/drawing/palette.h"

#include <utility>

namespace painter {

Tone tileTone(std::string_view name) {
  static constexpr std::pair<std::string_view, Tone> kTones[] = {
      {"blue", {0x4DB5F5, 0x1A5FBF}},   {"violet", {0xA97BF5, 0x5B30B5}}, {"orange", {0xFFB648, 0xE25F12}},
      {"green", {0x55D071, 0x14803C}},  {"red", {0xFF7B66, 0xC22823}},    {"teal", {0x37C9C4, 0x0C7480}},
      {"steel", {0x7FA5B9, 0x3C6075}},  {"gold", {0xFFD55E, 0xD98A10}},   {"pink", {0xFF86B8, 0xC42D6E}},
      {"bronze", {0xE8A36A, 0x8E4A1E}}, {"silver", {0xE6EEF3, 0x8195A2}}, {"dark", {0x2A4A5C, 0x0F2230}}};
  for (const auto& [known, tone] : kTones)
    if (known == name) return tone;
  // The same pair as "steel" in the table; change both together.
  return {0x7FA5B9, 0x3C6075};
}

}  // namespace painter
