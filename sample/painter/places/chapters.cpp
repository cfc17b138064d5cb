/*
 * Paints the picture of a career chapter, as a round badge or as a framed scene. The number in the
 * picture's name selects a row of kChapters, which sets symbol, colours and season. The scene is
 * layered: stadium, tint, rays and symbol inside the clipped frame, then caption and rim on top.
 */
#include "sample/painter/places/chapters.h"

#include <algorithm>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/scenery.h"
#include "sample/painter/drawing/shapes.h"

namespace painter {
namespace {

struct Chapter {
  const char *symbol, *palette, *tile;
  Season season = Season::Usual;
};
constexpr Chapter kChapters[] = {{"house", "green", "green"},
                                 {"arena", "blue", "teal"},
                                 {"shirt", "orange", "steel"},
                                 {"map", "green", "blue"},
                                 {"camera", "steel", "violet"},
                                 {"ticket", "red", "red", Season::Festival},
                                 {"star", "gold", "blue"},
                                 {"cup", "gold", "green"},
                                 {"globe", "blue", "violet", Season::Winter},
                                 {"shield", "violet", "steel", Season::Gala},
                                 {"crown", "gold", "red", Season::Festival},
                                 {"medal", "gold", "gold"}};
constexpr unsigned kFirst = 4301;  // number of the first chapter's picture

// Number 4301 gives the first row, and 4313 starts over with it. A number below kFirst wraps
// around as unsigned, but the remainder still lies inside the array.
const Chapter& chapterOf(const Picture& picture) { return kChapters[(picture.number - kFirst) % std::size(kChapters)]; }

}  // namespace

void paintChapter(Canvas& canvas, const Picture& picture) {
  const double margin = picture.amount("margin");  // transparent at both sides
  // Shifts what follows for as long as this object lives; the width below is reduced by both
  // margins to match.
  const auto inset = canvas.move(margin, 0);
  const double w = picture.width - 2 * margin, h = picture.height, x = w / 2, y = h * (w > h ? .42 : .34);
  const Chapter& chapter = chapterOf(picture);
  const Tone tile = tileTone(chapter.tile);
  // The badge is measured by its width alone and takes the chapter's own symbol, whatever
  // "symbol:" says.
  if (picture.is("round")) {
    canvas.edged(disc(x, x, x - 4), canvas.radial(x, x, x, {lite(tile.light, .2), tile.light, dark(tile.dark, .4)}), 3);
    canvas.line(disc(x, x, x - 7), 0xE9FAFF, 3.5, .9);
    return drawSymbol(canvas, chapter.symbol, x, x, w * .56, chapter.palette, 5);
  }
  const std::string frame = box(3, 3, w - 6, h - 6, 16);
  {
    const auto inside = canvas.clip(frame);
    {
      // The stadium is laid out 640 units wide. At 320 by 160 the scale is .5, which fits the
      // width exactly. An upright 200 by 400 gets .8, so 512 are drawn and 156 cut off at each
      // side. The top 330 units are pushed out above the frame.
      const double scale = w > h ? w / 640 : h / 500;
      const auto placed = canvas.move((w - 640 * scale) / 2, -330 * scale, scale);
      drawStadium(canvas, 640, h / scale + 330, 330 + h / scale * .62, chapter.season);
    }
    canvas.fill(frame, canvas.down(0, h, {{0, tile.light, .42}, {.6, tile.dark, .2}, {1, kNight, .75}}));
    drawRays(canvas, x, y, w > h ? h * .62 : w * .8, 18, 0xFFE6A8, .5);
    drawSymbol(canvas, picture.value("symbol", chapter.symbol), x, y, w > h ? h * .46 : w * .6, chapter.palette, 4);
  }
  canvas.text(x, h * (w > h ? .82 : .59), picture.caption,
              Canvas::fitted(picture.caption, w > h ? std::min(44., h * .23) : 20, w - 26),
              {.fill = 0xFFE08A, .bold = .05, .outline = kNight});
  // Drawn after the clip has ended, or the outer half of the stroke would be cut off.
  canvas.line(frame, kNight, 5);
  canvas.line(box(6, 6, w - 12, h - 12, 13), canvas.down(0, h, {{0, 0xC6F1FF, .9}, {1, 0x3F87A8, .5}}), 2);
}

}  // namespace painter
