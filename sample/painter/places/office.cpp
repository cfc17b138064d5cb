/*
 * Paints the club's office from outside, as a tower of five storeys against an evening town, and
 * from inside, as one room with a person at a desk. Both build up from back to front, so the order
 * of the calls decides what hides what. The tower is measured upwards from the ground, the room
 * sideways from the side that carries its name.
 */
#include "sample/painter/places/office.h"

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/people.h"
#include "sample/painter/drawing/shapes.h"

namespace painter {

void paintOfficeTower(Canvas& canvas, const Picture& picture) {
  // Heights hang on the ground line: at h = 1386 the ground is 1282 and the roof 428. The disc in
  // the sky reaches 324 above the roof, so h has to be at least 1282 to show all of it.
  const double w = picture.width, h = picture.height, storey = 170, ground = h - 104, roof = ground - 5 * storey - 4;
  canvas.fill(box(0, 0, w, h), canvas.down(0, roof, {0x071626, 0x16405C, 0x3C7896}));
  // Multiplying and taking the remainder scatters the stars the same way every time: x runs 0,
  // 157, 314, 471, 628, 145.
  for (int i = 0; i < 40; ++i) canvas.fill(disc(i * 157 % 640, i * 89 % 300, 1 + i % 3 * .4), kWhite, .6);
  canvas.fill(disc(530, roof - 290, 34), 0xFFF3D6, .9);
  for (int i = 0; i < 9; ++i) {  // the town in the background
    const double x = i * 74 - 10, top = roof - 50 - i * 53 % 110;
    canvas.fill(box(x, top, 66, roof - top), 0x12344A);
    // The sum leaves one column of windows dark in both rows, the first in house 0 and the last in
    // house 1.
    for (int pane = 0; pane < 6; ++pane)
      if ((pane + i) % 3 != 0) canvas.fill(box(x + 12 + pane % 3 * 16, top + 12 + pane / 3 * 20, 8, 10), 0xFFD98A, .55);
  }
  // The posts end 10 behind the lower edge of the sign, which is drawn over them.
  for (const double x : {230., 410.}) canvas.line(path("M", x, roof, "v-50"), kDusk, 8, 1, Ends::Flat);
  drawPlate(canvas, 150, roof - 124, 340, 84, 16);
  drawSymbol(canvas, "ball", 204, roof - 82, 58);
  canvas.text(358, roof - 82, "俱乐部总部", 42, {.fill = 0xFFE08A, .bold = .06, .outline = kNight});

  canvas.fill(box(0, roof, w, h - roof), canvas.across(0, w, {0x1B4A63, 0x0E2C3D, 0x1B4A63}));
  for (int floor = 0; floor < 5; ++floor) {  // stairs, on the left and the right in turn
    const double low = ground - floor * storey, x = floor % 2 ? w - 118 : 14;
    canvas.edged(box(x + 14, low - 140, 76, 60, 5), canvas.down(low - 140, low - 80, {0x8FD4F0, 0x2F6F92}), 3);
    std::string stairs = path("M", x, low);
    for (int step = 0; step < 6; ++step) stairs += "v-12h17";
    canvas.edged(stairs + "v72Z", 0x3A738F, 2);
  }
  // Six slabs for five storeys, as the last one caps the roof. They follow the stairs to cover
  // their feet, and stick out 4 on each side to keep their end lines out of sight.
  for (int floor = 0; floor <= 5; ++floor) canvas.edged(box(-4, ground - floor * storey - 5, w + 8, 12), 0x6F93A6, 2);
  canvas.fill(box(0, ground + 7, w, h - ground), canvas.down(ground, h, {0x1B6A4C, 0x061C15}));
}

// Only middles and corner points are mirrored through at(); boxes take off half their width
// afterwards. With w = 640 the desk's middle is at 355 when the name is on the left and at 285
// otherwise.
void paintOfficeRoom(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  const Tone tone = tileTone(picture.value("tone", "blue"));
  // At the top the side with the name stays free, for the plate of a locked room.
  const auto at = [&](double fromNamedSide) { return picture.is("left") ? fromNamedSide : w - fromNamedSide; };
  const std::string room = box(2, 2, w - 4, h - 4, 10);
  canvas.edged(room, canvas.down(0, h, {dark(tone.light, .35), dark(tone.dark, .5)}), 3);
  const auto inside = canvas.clip(room);
  canvas.fill(box(0, h - 26, w, 26), canvas.down(h - 26, h, {0x7A5A3A, 0x3D2A18}));
  canvas.fill(polygon({{at(340), 0}, {at(390), 0}, {at(470), h - 26}, {at(260), h - 26}}), 0xFFE9BD, .14);
  canvas.edged(box(at(452) - 34, 32, 68, 64, 6), kDusk, 3, 0xD6EBF4);
  drawSymbol(canvas, picture.value("symbol", "house"), at(452), 64, 50);
  {
    // The person comes before the desk, which then hides the lower part of the body.
    const auto seated = canvas.move(at(355) - 46, 20, .92);
    // The number is taken from the room's colour, so a room keeps the same person each time it is
    // painted.
    drawPerson(canvas, {.number = static_cast<unsigned>(tone.light % 997), .dress = Dress::Suit});
  }
  canvas.edged(box(at(355) - 82, 114, 164, 34, 3), canvas.down(114, 148, {0x8A5A30, 0x4A2C14}), 2);
  canvas.edged(box(at(355) - 92, 106, 184, 11, 4), 0xC99A62, 2);
  canvas.edged(box(at(296) - 20, 78, 40, 28, 3), 0x9CBFD0, 2);
  canvas.text(at(130), 96, picture.caption, 44, {.bold = .06, .outline = kNight});
  if (picture.state == 2) canvas.fill(room, kWhite, .16);
}

}  // namespace painter
