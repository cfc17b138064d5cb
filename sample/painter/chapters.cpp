/*
 * Paints the pictures of chapters and the pieces of road between stations. The number of a
 * chapter's picture selects a row of kChapters, which gives the symbol, the colours and the
 * season. Both painters draw from back to front and scale with the picture, and Picture::is()
 * selects the variant: round or framed, reached or not.
 */
#include "sample/painter/chapters.h"

#include "sample/painter/elements.h"
#include "sample/painter/scenery.h"
#include "sample/painter/shapes.h"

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
constexpr unsigned kFirst = 4301;  // their pictures are numbered from here

// The remainder starts the table again after its twelve rows: 4301 and 4313 both give "house". A
// row added at the end therefore changes only numbers from 4313 on.
const Chapter& chapterOf(const Picture& picture) { return kChapters[(picture.number - kFirst) % std::size(kChapters)]; }

}  // namespace

void paintChapter(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height, x = w / 2, y = h * .42;
  const Chapter& chapter = chapterOf(picture);
  const Tone tile = tileTone(chapter.tile);
  // Centre and radius come from the width alone, so the height has no influence on this variant.
  if (picture.is("round")) {
    canvas.edged(disc(x, x, x - 4), canvas.radial(x, x, x, {lite(tile.light, .2), tile.light, dark(tile.dark, .4)}), 3);
    canvas.line(disc(x, x, x - 7), 0xE9FAFF, 3.5, .9);
    return drawSymbol(canvas, chapter.symbol, x, x, w * .56, chapter.palette, 5);
  }
  const std::string frame = box(3, 3, w - 6, h - 6, 16);
  {
    const auto inside = canvas.clip(frame);
    {
      // Fits 640 units to the width of a wide picture, or 500 to the height of another: 300 by 500
      // gives scale 1 and an offset of -170, which centres the stadium. It begins 330 units above
      // the picture and ends at its lower edge.
      const double scale = w > h ? w / 640 : h / 500;
      const auto placed = canvas.move((w - 640 * scale) / 2, -330 * scale, scale);
      drawStadium(canvas, 640, h / scale + 330, 330 + h / scale * .62, chapter.season);
    }
    canvas.fill(frame, canvas.down(0, h, {{0, tile.light, .42}, {.6, tile.dark, .2}, {1, kNight, .75}}));
    drawRays(canvas, x, y, w > h ? h * .62 : w * .8, 18, 0xFFE6A8, .5);
    drawSymbol(canvas, chapter.symbol, x, y, w > h ? h * .46 : w * .6, chapter.palette, 4);
  }
  // Drawn after the clipped block, so that the outer half of the border is not cut off.
  canvas.line(frame, kNight, 5);
  canvas.line(box(6, 6, w - 12, h - 12, 13), canvas.down(0, h, {{0, 0xC6F1FF, .9}, {1, 0x3F87A8, .5}}), 2);
}

// A piece of the way from station to station; "reached": gone already.
void paintRoad(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height, y = h / 2;
  const bool reached = picture.is("reached");
  canvas.fill(box(0, y - 7, w, 14), kNight, .75);
  canvas.fill(box(0, y - 4, w, 8), reached ? 0xF08A1C : 0x2A5C75);
  for (double x = 4; x < w; x += 18) canvas.fill(box(x, y - 1, 9, 2), kWhite, reached ? .8 : .3);
  // The radius leaves room for the outer half of the edge.
  canvas.edged(disc(w / 2, y, h / 2 - 2),
               canvas.down(0, h, reached ? Stops{0xFFE48C, 0xE25F12} : Stops{0x3F87A8, 0x184158}), 3);
  if (reached) canvas.fill(star(w / 2, y, h * .28, .48), kWhite);
}

}  // namespace painter
