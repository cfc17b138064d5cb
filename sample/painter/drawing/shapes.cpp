/*
 * Loads the vector shapes once, on the first lookup, and paints symbols from them. A symbol's name
 * picks its list of parts, the palette picks three colour pairs, and each part's tone letter then
 * decides between those pairs, a fixed colour or the ink. An unknown shape or palette is no error:
 * the shape is empty and draws nothing, the palette becomes pale.
 */
#include "sample/painter/drawing/shapes.h"

#include <tinyxml2.h>

#include <map>
#include <utility>

#include "engine/base/log.h"

namespace painter {
namespace {

std::map<std::string, Shape, std::less<>> load() {
  std::map<std::string, Shape, std::less<>> shapes;
  tinyxml2::XMLDocument document;
  // On failure the empty map is kept for the rest of the run, so no later call tries the file
  // again.
  if (document.LoadFile((dataFolder() + "shapes.svg").c_str()) != tinyxml2::XML_SUCCESS) {
    logWarn("cannot read sample/painter/shapes.svg: %s", document.ErrorStr());
    return shapes;
  }
  for (auto* group = document.RootElement()->FirstChildElement("g"); group; group = group->NextSiblingElement("g")) {
    const char* id = group->Attribute("id");
    if (!id) continue;
    // Groups with the same id add their parts to one shape, in file order, which is also the
    // painting order.
    Shape& parts = shapes[id];
    for (auto* part = group->FirstChildElement("path"); part; part = part->NextSiblingElement("path")) {
      const char *tone = part->Attribute("class"), *data = part->Attribute("d");
      // Only the first letter of the class counts. Without a stroke-width the value is 0, which
      // makes the part a filled one.
      if (tone && data) parts.push_back({*tone, part->DoubleAttribute("stroke-width"), data});
    }
  }
  return shapes;
}

struct Tones {  // each has a light and a dark colour
  Colour body[2], shade[2], accent[2];
};

const Tones& tonesOf(std::string_view palette) {
  static constexpr std::pair<std::string_view, Tones> kPalettes[] = {
      {"pale", {{0xFFFFFF, 0xD3E6EF}, {0xC3DAE6, 0x93B3C4}, {0xFFB02E, 0xF2701A}}},
      {"steel", {{0xDCE9F0, 0x96B0BF}, {0x8FA9B8, 0x5C7686}, {0xFFB02E, 0xF2701A}}},
      {"gold", {{0xFFE48C, 0xF5AE2B}, {0xF0A526, 0xC26F12}, {0xFFFFFF, 0xFFE9B0}}},
      {"blue", {{0x8FDCFF, 0x3A9BEA}, {0x3D95E2, 0x1C62B4}, {0xFFFFFF, 0xCFEBFF}}},
      {"green", {{0xA4F08A, 0x3DBB57}, {0x3DAE54, 0x1B7C38}, {0xFFFFFF, 0xD8FFD0}}},
      {"red", {{0xFF9C85, 0xE9433A}, {0xDE3B33, 0xA11F1E}, {0xFFFFFF, 0xFFD9CF}}},
      {"violet", {{0xD9B4FF, 0x9058E8}, {0x8B52E0, 0x5A2DA6}, {0xFFFFFF, 0xEBDBFF}}},
      {"orange", {{0xFFC765, 0xF57E1E}, {0xF07417, 0xB84A08}, {0xFFFFFF, 0xFFE4BD}}},
      {"pink", {{0xFFB3D6, 0xEE4F97}, {0xE84A90, 0xA82460}, {0xFFFFFF, 0xFFDDEB}}},
      {"bronze", {{0xF3BE8C, 0xB06A34}, {0xA8632F, 0x6E3A16}, {0xFFFFFF, 0xFFE9D0}}},
      {"grey", {{0x6B7C87, 0x4A5862}, {0x46535C, 0x333D44}, {0x7D8C96, 0x5C6A73}}}};
  for (const auto& [name, tones] : kPalettes)
    if (name == palette) return tones;
  return kPalettes[0].second;
}

}  // namespace

std::string dataFolder() { return SAMPLE_FOLDER "/painter/"; }

const Shape& shape(std::string_view id) {
  static const auto shapes = load();
  static const Shape none;
  const auto found = shapes.find(id);
  return found == shapes.end() ? none : found->second;
}

const std::string& outline(std::string_view id) {
  static const std::string none;
  const Shape& parts = shape(id);
  return parts.empty() ? none : parts.front().path;
}

void drawSymbol(Canvas& canvas, std::string_view name, double x, double y, double size, std::string_view palette,
                double outline, Colour ink) {
  const Shape& parts = shape("symbol-" + std::string(name));
  const Tones& tones = tonesOf(palette);
  const auto paint = [&](char tone) -> Paint {
    // The gradient spans the whole box and not the single part, so neighbouring parts of one tone
    // shade alike.
    const auto lit = [&](const Colour(&colours)[2]) { return canvas.down(8, 92, {colours[0], colours[1]}); };
    switch (tone) {
      case 'a':
        return lit(tones.body);
      case 'b':
        return lit(tones.shade);
      case 'c':
        return lit(tones.accent);
      case 'g':
        return canvas.down(10, 90, {0x49C267, 0x1C8A43});
      case 'e':
        return canvas.down(10, 90, {0xBFEAFF, 0x5DB0DC});
      case 'k':
        return ink;
      default:
        return 0xFFFFFF;
    }
  };
  // Maps the 100 x 100 box so that its middle lands on (x, y): with x = 320 and size = 50 the left
  // edge is at 295 and the scale is .5.
  const auto inBox = canvas.move(x - size / 2, y - size / 2, size / 100);
  // All outlines come before any colour, or one part's outline would cover its neighbour. A stroke
  // lies half on each side of its path, hence twice the outline: 4.5 gives a filled part a stroke
  // of 9, whose inner half the fill hides. Dark strokes are left out, since they would only get
  // thicker.
  if (outline > 0)
    for (const Part& part : parts)
      if (part.tone != 'k' || part.width == 0) canvas.line(part.path, ink, part.width + 2 * outline);
  for (const Part& part : parts)
    if (part.width > 0)
      canvas.line(part.path, paint(part.tone), part.width);
    else
      canvas.fill(part.path, paint(part.tone));
}

}  // namespace painter
