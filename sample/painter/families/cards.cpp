#include <algorithm>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/people.h"
#include "sample/painter/drawing/shapes.h"
#include "sample/painter/painters.h"

namespace painter {
namespace {

// Cards are drawn in a size of 228 x 316, and scaled to that of the picture.
constexpr double kWidth = 228, kHeight = 316;

Tone toneOf(const Picture& picture) {
  if (picture.is("glory")) return kStars[9];
  if (picture.is("type")) return kStars[3 + picture.first % 6];
  if (const std::string named = picture.value("tone"); !named.empty()) return tileTone(named);
  return picture.number < 9 ? kStars[picture.number] : kStars[1 + picture.choose(7, 11)];
}

std::string beams(double x, double y, int count) {
  std::string all;
  for (int i = 0; i < count; ++i) {
    const Point a = around(x, y, 300, i * 360. / count), b = around(x, y, 300, i * 360. / count + 8);
    all += path("M", x, y, "L", a.x, a.y, "L", b.x, b.y, "Z");
  }
  return all;
}

Paint metal(Canvas& canvas, const Tone& tone) {  // gradient for frames, which shine from corner to corner
  return canvas.linear(0, 0, 90, kHeight, {lite(tone.light, .6), tone.light, tone.dark, lite(tone.light), tone.dark});
}

// The background of a head: the card's colours, rays and a pale glow.
void paintGround(Canvas& canvas, const Tone& tone) {
  const std::string inner = box(9, 9, 210, 298, 11);
  canvas.edged(box(1.5, 1.5, kWidth - 3, kHeight - 3, 17), metal(canvas, tone), 3);
  canvas.fill(inner, canvas.down(9, 250, {mix(tone.light, tone.dark, .45), dark(tone.dark, .45)}));
  const auto inside = canvas.clip(inner);
  canvas.fill(beams(116, 128, 20), kWhite, .09);
  canvas.fill(box(0, 0, kWidth, 250),
              canvas.radial(118, 118, 118, {{0, kWhite, .72}, {.5, lite(tone.light, .6), .34}, {1, kWhite, 0}}));
}

// The frame over a card's picture; its middle is transparent.
void paintFrame(Canvas& canvas, const Tone& tone) {
  const std::string inner = box(9, 9, 210, 298, 11);
  const Colour shade = mix(tone.light, tone.dark, .75), deep = dark(tone.dark, .82);
  {
    const auto inside = canvas.clip(inner);
    // All cards have the same background, so the frame adds the colours for the number of stars.
    canvas.fill(
        box(0, 0, kWidth, 250),
        canvas.radial(116, 120, 190, {{0, shade, 0}, {.3, shade, .1}, {.62, shade, .72}, {1, dark(shade, .3), .95}}));
    canvas.fill(box(0, 190, kWidth, 126), canvas.down(200, 244, {{0, kNight, 0}, {.85, deep, .94}, {1, deep}}));
    canvas.fill("M9 9H44L36 240H9Z", dark(tone.dark, .75), .6);  // behind the stars
    canvas.fill("M118 9H219V30H129Z", kNight, .62);              // behind the level
    canvas.fill("M150 244h14l-28 63h-14ZM176 244h14l-28 63h-14Z", lite(tone.light, .2), .1);
  }
  canvas.line("M14 243H214",
              canvas.across(14, 214, {{0, tone.light, 0}, {.5, lite(tone.light, .3), 1}, {1, tone.light, 0}}), 2);
  canvas.line(box(4, 4, kWidth - 8, kHeight - 8, 15), kNight, 8);
  canvas.line(box(5.25, 5.25, kWidth - 10.5, kHeight - 10.5, 14), metal(canvas, tone), 6.5);
  canvas.line(inner, kNight, 1.6, .65);
  canvas.line("M4.5 50V19C4.5 10 10 4.5 19 4.5H60M223.5 266V297C223.5 306 218 311.5 209 311.5H168", kWhite, 2, .75);
}

// Background for the name of an honour player, which the game writes in dark brown.
void paintNamePlate(Canvas& canvas) {
  canvas.fill(box(14, 242, 200, 28, 6), canvas.down(242, 270, {0xFFF4D6, 0xFFD061}));
}

void paintBack(Canvas& canvas, const Picture& picture) {
  paintGround(canvas, {0x3F87A8, 0x102C3A});
  const auto inside = canvas.clip(box(9, 9, 210, 298, 11));
  drawNet(canvas, 0, 316, 30, 6, 8, .2);
  // The ball must stay round even if the picture has other proportions than a card.
  const double flat = picture.height / kHeight / (picture.width / kWidth);
  const auto middle = canvas.move(114, 158);
  const auto round = canvas.stretch(std::min(1., flat), std::min(1., 1 / flat));
  drawSymbol(canvas, "ball", 0, 0, 110, "pale", 4);
  canvas.text(0, 115, picture.caption, 30, {.bold = .05, .outline = kNight});
}

void paintPoster(Canvas& canvas, const Picture& picture) {
  const Tone tone = kStars[2 + picture.choose(6, 12)];
  canvas.fill(box(0, 0, kWidth, kHeight), canvas.down(0, kHeight, {lite(tone.light), tone.dark, dark(tone.dark, .6)}));
  canvas.fill(beams(114, 150, 18), kWhite, .12);
  // The face is above the middle, where the game writes the number of parts.
  const auto larger = canvas.move(34, 2, 1.6);
  drawPerson(canvas, {.number = picture.number, .woman = 0, .below = 100});
}

// A card as the game composes it. "position:FW" and "rating:92" are written on it; "face:7" selects the person.
void paintWhole(Canvas& canvas, const Picture& picture) {
  const Tone tone = toneOf(picture);
  paintGround(canvas, tone);
  {
    const auto inside = canvas.clip(box(9, 9, 210, 298, 11));
    const auto larger = canvas.move(12, 25, 1.94);
    drawPerson(canvas, {.number = static_cast<unsigned>(picture.amount("face", 1)), .woman = 0, .below = 30});
  }
  paintFrame(canvas, tone);
  drawStars(canvas, 27, 92, 5, 25, -4, true);
  canvas.text(170, 20, picture.value("position", "FW"), 19, {.bold = .05, .outline = kNight});
  canvas.text(114, 262, picture.caption, 27, {.bold = .05, .outline = kNight});
  canvas.text(114, 290, picture.value("rating", "90"), 25, {.fill = 0xFFE08A, .bold = .06, .outline = kNight});
}

void paintBorder(Canvas& canvas, const Picture& picture) {  // a border around a picture of the game
  const double w = picture.width, h = picture.height;
  const Tone tone = toneOf(picture);
  const std::string border = box(4, 4, w - 8, h - 8, 10);
  canvas.line(border, kNight, 8);
  canvas.line(border, canvas.linear(0, 0, w, h, {lite(tone.light, .5), tone.dark, tone.light}), 5);
  if (picture.is("name")) canvas.fill(box(7, h - 32, w - 14, 25, 4), kNight, .7);
}

void paintLight(Canvas& canvas, const Picture& picture) {  // a glow around the chosen card
  const std::string border = box(7, 7, picture.width - 14, picture.height - 14, 11);
  canvas.line(border, 0xFFD061, 13, .25);
  canvas.line(border, 0xFFE9A6, 7, .5);
  canvas.line(border, kWhite, 3);
}

void paintStrip(Canvas& canvas, const Picture& picture) {  // a tall picture with room at the bottom
  const double w = picture.width, h = picture.height;
  const Tone tone = kStars[2 + picture.choose(6, 12)];
  const std::string shape = box(3, 3, w - 6, h - 6, 12);
  canvas.edged(shape, canvas.down(0, h, {lite(tone.dark, .1), dark(tone.dark, .4), dark(tone.dark, .75)}), 3);
  const auto inside = canvas.clip(shape);
  canvas.fill(box(0, 0, w, h), canvas.radial(w / 2, h * .34, w, {{0, kWhite, .4}, {1, kWhite, 0}}));
  const auto larger = canvas.move(w / 2 - w * .62, h * .2, w / 100 * 1.24);
  drawPerson(canvas, {.number = picture.number, .woman = 0, .below = 60});
  canvas.fill("M-40 60H140V200H-40Z", canvas.down(70, 130, {{0, kNight, 0}, {1, kNight, .9}}));
}

void paintArt(Canvas& canvas, const Picture& picture) {  // head and shoulders without background
  const double w = picture.width, h = picture.height;
  const double scale = std::min(w / 106, h / 144), below = std::max(0., h / scale - 115);
  Person person{.number = picture.is("first") ? picture.first : picture.number, .woman = 0, .below = below};
  if (picture.is("coach")) person.dress = Dress::Suit, person.woman = -1;
  const auto larger = canvas.move(w / 2 - 50 * scale, h - (100 + below) * scale, scale);
  drawPerson(canvas, person);
}

}  // namespace

void paintCard(Canvas& canvas, const Picture& picture) {
  if (picture.is("border")) return paintBorder(canvas, picture);
  if (picture.is("light")) return paintLight(canvas, picture);
  if (picture.is("strip")) return paintStrip(canvas, picture);
  const bool ground = picture.is("ground"), frame = picture.is("frame"), back = picture.is("back");
  const bool whole = picture.is("whole");
  if (!whole && !ground && !frame && !back && !picture.is("poster")) return paintArt(canvas, picture);
  const auto scaled = canvas.stretch(picture.width / kWidth, picture.height / kHeight);
  if (whole) return paintWhole(canvas, picture);
  if (ground)
    paintGround(canvas, toneOf(picture));
  else if (frame)
    paintFrame(canvas, toneOf(picture));
  else if (back)
    paintBack(canvas, picture);
  else
    paintPoster(canvas, picture);
  if (frame && picture.is("glory")) paintNamePlate(canvas);
}

void paintHead(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  Person person{.number = picture.is("first") ? picture.first : picture.number, .woman = 0};
  if (picture.is("coach")) person.dress = Dress::Suit, person.woman = -1;
  if (picture.is("guide")) person = guide(picture.number);
  if (picture.is("round")) {
    static constexpr const char* kGrounds[] = {"blue", "teal", "violet", "gold"};
    drawPortrait(canvas, w / 2, h / 2, std::min(w, h) / 2 - 3, person, tileTone(kGrounds[picture.choose(4, 13)]),
                 picture.is("coach") ? 0xFFD55E : 0xFFA53A);
    return;
  }
  const auto scaled = canvas.stretch(w / 102, h / 102);
  // The shoulders are cut off at the rounded lower edge of the board.
  const auto inside = canvas.clip("M0 0H102V86C102 93 96 97 88 97H14C6 97 0 93 0 86Z");
  if (picture.is("shield") || picture.is("unknown")) {
    // The shield marks an empty place for a player or for equipment.
    constexpr const char* kShield = "M51 8L88 19V52C88 74 70 88 51 96C32 88 14 74 14 52V19Z";
    constexpr const char* kBust =
        "M51 14C68 14 74 28 72 44C71 54 66 60 62 64L64 74C80 78 92 82 96 97H6C10 82 22 78 38 74L40 64C36 60 31 54 30 "
        "44C28 28 34 14 51 14Z";
    canvas.fill(picture.is("shield") ? kShield : kBust, 0x0A1B28);
    if (picture.is("unknown") && !picture.is("blank")) canvas.text(51, 48, "?", 44, {.fill = 0x5DA5C4});
    return;
  }
  const auto larger = picture.is("plain") ? canvas.move(-1, 4, 1.04) : canvas.move(-2, 16, .92);
  drawPerson(canvas, person);
}

}  // namespace painter
