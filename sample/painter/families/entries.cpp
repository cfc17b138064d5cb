/*
 * Paints the entries that lead to other parts of the game, each a symbol mostly with a caption.
 * paintEntry finds the symbol, then tests for the special kinds, each of which paints itself and
 * returns; what remains gets a coloured tile with the symbol on it and the caption below. tileOf
 * gives the tile colour for both these and the wide banners. The tile must be drawn before its
 * symbol, which would otherwise be covered.
 */
#include <algorithm>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/shapes.h"
#include "sample/painter/guess.h"
#include "sample/painter/painters.h"

namespace painter {
namespace {

// Returns the colour of an entry's tile, which depends on its symbol.
std::string tileOf(const Picture& picture, std::string_view symbol) {
  // A colour named in the picture wins over the table.
  if (std::string named = picture.value("tile"); !named.empty()) return named;
  static constexpr std::pair<std::string_view, std::string_view> kTiles[] = {
      {"tick list train board drink ball tree map piece", "green"},
      {"shop money coin clock bag boot ticket", "orange"},
      {"crown gem dice cards", "violet"},
      {"mail book globe camera scout bolt swap shirt chart", "blue"},
      {"gift fire packet heart flag cheer target", "red"},
      {"chat shield team share ask horn", "teal"},
      {"cup medal rank star wheel chest key", "gold"}};
  // This looks for a piece of text, not a whole word, and the first list wins. A new symbol called
  // "all" would be found in "ball" and turn green, as does an empty symbol.
  for (const auto& [symbols, tile] : kTiles)
    if (symbols.find(symbol) != std::string_view::npos) return std::string(tile);
  return "steel";
}

void drawCaption(Canvas& canvas, const Picture& picture, double y, double size) {
  if (picture.caption.empty()) return;
  // Long captions shrink until 3 units stay free on each side.
  canvas.text(picture.width / 2., y, picture.caption, Canvas::fitted(picture.caption, size, picture.width - 6.),
              {.bold = .05, .outline = kNight, .outlineWidth = .29});
}

void paintMenuSymbol(Canvas& canvas, const Picture& picture, const std::string& symbol) {  // for the menu at the bottom
  const double x = picture.width / 2., y = picture.height / 2.;
  if (picture.state == 2) {
    // The glow fades to nothing at the rim of the disc, so no edge shows.
    canvas.fill(disc(x, y, y), canvas.radial(x, y, y, {{0, 0xFFD98A, .8}, {1, 0xFFA53A, 0}}));
  }
  // State 3 is grey even if the picture names a tone.
  const std::string palette = picture.state == 3 ? "grey" : picture.value("tone", "pale");
  drawSymbol(canvas, symbol, x, y, picture.height * (picture.state == 2 ? .95 : .9), palette, 5);
}

void paintAge(Canvas& canvas, const Picture& picture) {  // the age mark; the game shows it at a fifth of its size
  const double w = picture.width, h = picture.height;
  canvas.edged(box(8, 8, w - 16, h - 16, 40), canvas.down(0, h, {0x4DB5F5, 0x1A5FBF}), 12);
  canvas.text(w / 2, h * .36, "12+", 170, {.bold = .08, .outline = 0x0C3468, .outlineWidth = .12});
  // The panel reaches from .64 to .92 of the height, so the caption at .78 is in its middle.
  canvas.fill(box(20, h * .64, w - 40, h * .28, 26), kWhite);
  canvas.text(w / 2, h * .78, picture.caption, 70, {.fill = 0x1A5FBF, .bold = .06});
}

// A banner that comes in from the left or right edge of the screen.
void paintWideEntry(Canvas& canvas, const Picture& picture, const std::string& symbol) {
  const double w = picture.width, h = picture.height, corner = 26;
  const bool right = picture.is("right"), pressed = picture.state == 2;
  const Tone tone = tileTone(tileOf(picture, symbol));
  // Distances count from the screen edge the banner is attached to, so one set of numbers serves
  // both sides: with a width of 500, 90 stays 90 on the left and becomes 410 on the right.
  const auto fromEdge = [&](double distance) { return right ? w - distance : distance; };
  // The plate runs 26 beyond that edge, which puts its two rounded corners there outside the
  // picture.
  const std::string plate = box(right ? 6 : -corner, 6, w + corner - 6, h - 18, corner);
  canvas.shadow(plate);
  canvas.edged(plate, canvas.across(fromEdge(0), fromEdge(w), {dark(tone.dark, pressed ? .3 : 0), 0x102B3C}), 3);
  {
    const auto inside = canvas.clip(plate);
    for (const double at : {215, 262})
      canvas.fill(
          polygon({{fromEdge(at + 50), 0}, {fromEdge(at + 78), 0}, {fromEdge(at + 8), h}, {fromEdge(at - 20), h}}),
          kWhite, .06);
  }
  const std::string about = picture.value("about");
  // Without a second line the caption stands at half height; with one, it moves up to make room,
  // and tile and words go nearer to the edge.
  const double tile = fromEdge(about.empty() ? 115 : 90), words = fromEdge(about.empty() ? 345 : 325);
  drawTile(canvas, tile, h / 2 - 2, h * .66, tone, pressed);
  drawSymbol(canvas, symbol, tile, h / 2 - 8, h * .46, "pale", 4, dark(tone.dark, .55));
  canvas.text(words, about.empty() ? h / 2 - 2 : h * .28, picture.caption, 52, {.bold = .06, .outline = kNight});
  if (about.empty()) return;
  // If an entry is locked, the game writes between the two lines when it opens.
  canvas.line(path("M", words - 150, h * .55, "h300"),
              canvas.across(words - 150, words + 150, {{0, kIce, 0}, {.5, kIce, .6}, {1, kIce, 0}}), 2);
  canvas.text(words, h * .79, about, 24, {.fill = 0xD6EBF4});
}

}  // namespace

void paintEntry(Canvas& canvas, const Picture& picture) {
  // "upper" limits the tile, symbol and caption to the top part of a taller picture. The age, wide
  // and menu kinds use the full height instead.
  const double w = picture.width, h = picture.amount("upper", picture.height), x = w / 2;
  const std::string symbol = symbolOf(picture);
  if (picture.is("age")) return paintAge(canvas, picture);
  if (picture.is("wide")) return paintWideEntry(canvas, picture, symbol);
  if (picture.is("menu")) return paintMenuSymbol(canvas, picture, symbol);
  if (picture.is("hexagon")) {  // the game puts it on a hexagon, so it needs no tile
    drawSymbol(canvas, symbol, x, h / 2 - 11, 44, picture.value("tone", "pale"), 4);
    canvas.text(x, h / 2 + 23, picture.caption, 19, {.bold = .05, .outline = kDusk});
    return;
  }
  const Tone tone = tileTone(tileOf(picture, symbol));
  // State 2 means chosen for a hub entry and pressed for others, never both. Only a pressed entry
  // sinks by 3.
  const bool chosen = picture.state == 2 && picture.is("hub"), pressed = picture.state == 2 && !chosen;
  if (chosen) canvas.edged(box(2, 2, w - 4, h - 4, 14), canvas.down(0, h, {0x2F86AC, 0x184A63}), 3, 0xFFB02E);
  const double lower = pressed ? 3 : 0, y = h / 2 + lower;
  // For a height of 100, the tile has size 69 around y = 42, the symbol 48 around 38, and the
  // caption is at 82. It comes last so that the tile cannot cover it.
  drawTile(canvas, x, y - 8, h * .69, tone, pressed);
  drawSymbol(canvas, symbol, x, y - 12, h * .48, "pale", 4, dark(tone.dark, .55));
  drawCaption(canvas, picture, h - 18 + lower, 19);
}

}  // namespace painter
