/*
 * Draws the tabs of a board and, in the same family, formation buttons, headings and screen
 * titles. Control enters at paintTab, which hands the canvas to one of three helpers or draws the
 * tab itself. The helpers keep no state: each works from the picture's size, caption and state
 * alone, in coordinates that start at the upper left.
 */
#include <algorithm>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/families/boards.h"
#include "sample/painter/families/flags.h"
#include "sample/painter/painters.h"

namespace painter {
namespace {

// The title strip of a screen. The game writes the title 31 points above the bottom. Only "seen" points of the strip
// are visible; the part above stays dark.
void paintTitle(Canvas& canvas, const Picture& picture) {
  // With h = 100 and "seen" = 60, top is 40 and the gradient runs from 40 to 100. The min keeps
  // top from falling below 0 when "seen" exceeds the height.
  const double w = picture.width, h = picture.height, top = h - std::min(h, picture.amount("seen", h));
  canvas.fill(box(0, 0, w, h), canvas.down(top, h, {0x0A1B28, 0x102C3A, 0x1D4E68}));
  {
    // The clip comes before the move and the stretch, so its box is still in picture coordinates.
    // The braces end all three before the marks are drawn, which use picture coordinates again.
    const auto above = canvas.clip(box(0, 0, w, h));
    const auto flat = canvas.move(w / 2, h);
    const auto flatter = canvas.stretch(1, .22);
    canvas.fill(disc(0, 0, w * .42), canvas.radial(0, 0, w * .42, {{0, 0x8FE0FF, .4}, {1, 0x8FE0FF, 0}}));
  }
  for (const double side : {-1., 1.}) {  // slanted marks on both sides of the word
    std::string marks;
    // For w = 640 the marks on the right start at x = 492, 512 and 532. Only the offsets are
    // mirrored by side; the step of -7 is not, so both groups lean the same way.
    for (int i = 0; i < 3; ++i)
      marks += path("M", w / 2 + side * (172 + i * 20), h - 40, "h", side * 9, "l", -7., "18h", -side * 9, "Z");
    canvas.fill(marks, kOrange, .8);
  }
  canvas.line(path("M0", h - 1, "H", w), 0x8FE0FF, 2, .8, Ends::Flat);
  if (!picture.caption.empty()) canvas.text(w / 2, h - 31, picture.caption, 32, {.bold = .04, .outline = kNight});
}

void paintHeading(Canvas& canvas, const Picture& picture) {  // the heading for a part of a board
  // The cut is the width of each slanted end, so the caption gets w less both cuts and a margin of
  // 16.
  const double w = picture.width, h = picture.height, cut = h * .36;
  canvas.edged(path("M4 2H", w - 4, "L", w - 4 - cut, h - 3, "H", 4 + cut, "Z"),
               canvas.down(0, h, {0x2F86AC, 0x184A63}), 2.5);
  canvas.line(path("M10 4.5H", w - 10), kWhite, 1.5, .4);
  canvas.text(w / 2, h / 2 - 1, picture.caption,
              Canvas::fitted(picture.caption, std::min(26., h * .5), w - 2 * cut - 16),
              {.bold = .04, .outline = kDusk});
}

// A button for choosing a formation: its players on a small pitch.
void paintFormation(Canvas& canvas, const Picture& picture) {
  // The drawing uses a fixed area of 136 x 144, and the stretch fits it to the real size.
  constexpr double w = 136, h = 144;
  const auto scaled = canvas.stretch(picture.width / w, picture.height / h);
  // Takes the first run of digits from 1 to 6: "formation_4231_2t.png" gives "4231", shown as
  // "4-2-3-1". The "_" ends the run, so the state digit after it stays out.
  const size_t start = picture.name.find_first_of("123456");
  const std::string shape = picture.name.substr(start, picture.name.find_first_not_of("123456", start) - start);
  const bool chosen = picture.state == 2;
  canvas.edged(box(2, 2, w - 4, h - 4, 14),
               canvas.down(0, h, {chosen ? 0xFFB648u : 0x235C78u, chosen ? 0xC8641Au : 0x0F2837u}), 3);
  drawTactics(canvas, 9, 9, w - 18, h - 42, shape, false);
  std::string name;
  for (char line : shape) name += (name.empty() ? "" : "-") + std::string(1, line);
  canvas.text(w / 2, h - 18, name, 20, {.bold = .05, .outline = kDusk});
}

}  // namespace

// A tab. Its lower edge is the upper edge of its board.
void paintTab(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  if (picture.is("formation")) return paintFormation(canvas, picture);
  if (picture.is("heading")) return paintHeading(canvas, picture);
  // Tested after formation and heading, so a wide heading remains a heading.
  if (picture.is("title") || w >= 600) return paintTitle(canvas, picture);
  const bool chosen = picture.is("chosen") || picture.state == 2;
  const double top = chosen ? 2 : h * .12;
  // The path stays open at the bottom. The fill closes it with "Z" but the line does not, so no
  // stroke separates the tab from its board.
  const std::string open = path("M3", h, "V", top + 12, "C3", top + 4, 7., top, 15., top, "H", w - 15, "C", w - 7, top,
                                w - 3, top + 4, w - 3, top + 12, "V", h);
  if (chosen) {
    canvas.fill(open + "Z", canvas.down(0, h, {0x2F86AC, 0x184A63}));
    canvas.line(open, kIce, 2, 1, Ends::Flat);
    // The orange mark is 56% of the width, up to 68 points: w = 100 gives a half of 28.
    const double half = std::min(34., w * .28);
    canvas.line(path("M", w / 2 - half, h - 4, "H", w / 2 + half), kOrange, h > 40 ? 5 : 3.5);
  } else {
    canvas.fill(open + "Z", canvas.down(0, h, {0x183C50, 0x0F2A3A}));
    canvas.line(open, 0x3A738F, 1.3, 1, Ends::Flat);
  }
  const auto flag = static_cast<unsigned>(picture.amount("flag"));
  if (flag) drawFlag(canvas, w / 2, h * .36, h * .5, flag);
  if (!picture.caption.empty())
    canvas.text(w / 2, flag ? h * .72 : h / 2 + (chosen ? -1 : 2), picture.caption,
                Canvas::fitted(picture.caption, std::min(26., h * .58), w - 16),
                {.fill = chosen ? kWhite : 0xB4D5E4, .outline = chosen ? static_cast<int>(kDusk) : -1});
}

}  // namespace painter
