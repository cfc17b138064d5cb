/*
 * Paints a menu entry, which is a symbol on a tile with its caption, and an item, which is a
 * golden symbol in a coloured square frame. Both get the symbol from symbolOf() and scale it with
 * the picture.
 */
#include "sample/painter/elements.h"
#include "sample/painter/guess.h"
#include "sample/painter/painters.h"
#include "sample/painter/shapes.h"

namespace painter {

void paintEntry(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height, x = w / 2;
  const std::string symbol = symbolOf(picture);
  // Too low for a caption, so the symbol alone fills the height.
  if (h < 60) {
    drawSymbol(canvas, symbol, x, h / 2, h * .94, "pale", 5);
    return;
  }
  // State 2 moves tile, symbol and caption down together by 3: at h = 100 the tile's centre goes
  // from 42 to 45.
  const double lower = picture.state == 2 ? 3 : 0, y = h / 2 + lower;
  if (!picture.name.starts_with("hexagonIcon"))
    drawTile(canvas, x, y - 8, h * .69, tileTone("blue"), picture.state == 2);
  drawSymbol(canvas, symbol, x, y - 12, h * .48, "pale", 4);
  canvas.text(x, h - 18 + lower, picture.caption, Canvas::fitted(picture.caption, 19, w - 6),
              {.bold = .05, .outline = kNight, .outlineWidth = .29});
}

void paintItem(Canvas& canvas, const Picture& picture) {
  // The square is centred on the shorter side: 100 x 80 gives size 80 around (50, 40).
  const double size = std::min(picture.width, picture.height), x = picture.width / 2., y = picture.height / 2.;
  const Tone tone = kStars[2 + picture.choose(5, 21)];
  canvas.edged(box(x - size / 2 + 1, y - size / 2 + 1, size - 2, size - 2, size * .16),
               canvas.radial(x, y - size * .05, size * .72, {mix(tone.light, tone.dark, .45), dark(tone.dark, .62)}));
  canvas.line(box(x - size / 2 + 3, y - size / 2 + 3, size - 6, size - 6, size * .13),
              canvas.down(y - size / 2, y + size / 2, {tone.light, tone.dark}), 2.6);
  drawSymbol(canvas, symbolOf(picture), x, y + size * .03, size * .62, "gold");
}

}  // namespace painter
