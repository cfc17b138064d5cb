/*
 * Paints cards in layers: shadow and body, then a scene clipped to the card with a dark strip at
 * its foot, and over that the rim, symbol and text. The versus and event cards share one fixed
 * frame and its helpers, while paintMode() works out its layout from the size of the picture.
 * paintSidePitch() stands apart and turns an upright pitch on its side.
 */
#include "sample/painter/places/matchcards.h"

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/scenery.h"
#include "sample/painter/drawing/shapes.h"

namespace painter {
namespace {

// kFoot counts from the top of the card, so the dark strip runs from y = 220 to 298. The card
// spans x = 12 to 628, with its middle at 320.
constexpr double kX = 12, kY = 8, kW = 616, kH = 290, kFoot = 212, kRadius = 20;

// The strip has square corners, so it has to be drawn while the clip to the rounded card is in
// force.
void drawFoot(Canvas& canvas) {
  canvas.fill(box(kX, kY + kFoot, kW, kH - kFoot), 0x0A1B28, .86);
  canvas.line(path("M", kX, kY + kFoot, "H", kX + kW), 0x8FE0FF, 1, .35);
}

// The line lies 3 inside the card, and its corner radius is 3 smaller to stay parallel to the
// edge. It comes after the clipped scene, which would otherwise cover it.
void drawRim(Canvas& canvas) {
  canvas.line(box(kX + 3, kY + 3, kW - 6, kH - 6, kRadius - 3),
              canvas.down(kY, kY + kH, {{0, 0xD8F6FF, .85}, {.4, 0x6FC3E4, .35}, {1, 0x2F6A85, .3}}), 2);
}

}  // namespace

void paintVersus(Canvas& canvas, const Picture&) {
  const std::string card = box(kX, kY, kW, kH, kRadius);
  canvas.shadow(card, 5, 9, .4, 4);
  canvas.edged(card, canvas.down(kY, kY + kH, {0x1C4F69, 0x0C2433}), 3);
  {
    const auto inside = canvas.clip(card);
    // Both halves lean by 70 over the height of the card. The left one ends at x = 352 at the top
    // and the right one starts at 358; the bright line from 355 to 285 fills the gap between them.
    canvas.fill(path("M", kX, kY, "H", kX + 340, "L", kX + 270, kY + kH, "H", kX, "Z"),
                canvas.across(kX, kX + 330, {0x138BA8, 0x125A78, 0x123648}));
    canvas.fill(path("M", kX + kW, kY, "H", kX + 346, "L", kX + 276, kY + kH, "H", kX + kW, "Z"),
                canvas.across(kX + 290, kX + kW, {0x33202C, 0x6B222B, 0xB2332B}));
    for (int k = 0; k < 4; ++k)
      for (const double x : {kX - 30 + k * 62, kX + kW + 30 - k * 62})
        canvas.fill(path("M", x, kY, "h24l-70", kH, "h-24Z"), kWhite, .045);
    canvas.fill(box(kX, kY, kW, kH), canvas.radial(320, kY + 96, 210, {{0, 0xE4F8FF, .24}, {1, 0xE4F8FF, 0}}));
    canvas.line(path("M", kX + 343, kY, "L", kX + 273, kY + kH),
                canvas.down(kY, kY + kFoot, {{0, kWhite, .1}, {.5, kWhite, .8}, {1, kWhite, .1}}), 3);
    drawFoot(canvas);
  }
  drawRim(canvas);
  canvas.fill(path("M", 146, kY, "H", 494, "L", 478, kY + 40, "H", 162, "Z"), kNight, .6);
}

void paintEventCard(Canvas& canvas, const Picture& picture) {
  const std::string card = box(kX, kY, kW, kH, kRadius);
  canvas.shadow(card, 5, 9, .4, 4);
  canvas.edged(card, canvas.down(kY, kY + kH, {0x1C4F69, 0x0C2433}), 3);
  const std::string symbol = picture.value("symbol");
  {
    const auto inside = canvas.clip(card);
    {
      // The shift lasts only for this block: the ground is drawn from its own corner, while the
      // rays and the foot below use coordinates of the whole picture.
      const auto placed = canvas.move(kX, kY);
      drawGround(canvas, kW, kH, picture.value("tone", "club"));
    }
    if (!symbol.empty() || picture.is("rays")) drawRays(canvas, 500, kY + 108, 230, 18, 0xFFE9C0, .3);
    drawFoot(canvas);
  }
  if (!symbol.empty()) drawSymbol(canvas, symbol, 500, kY + 108, 168, picture.value("ink", "gold"), 4);
  drawRim(canvas);
  if (picture.is("notch")) canvas.fill(path("M", 146, kY, "H", 494, "L", 478, kY + 40, "H", 162, "Z"), kNight, .6);
  // The name is the last layer, so leaving here skips nothing else. Anything added further down
  // would be missing on cards without a name.
  if (picture.caption.empty()) return;
  canvas.text(38, kY + 52, picture.caption, Canvas::fitted(picture.caption, 42, 330),
              {.fill = canvas.down(kY + 30, kY + 74, {0xFFF3B0, 0xFF9A1F}),
               .bold = .05,
               .outline = 0x2A1004,
               .side = Side::Left});
}

void paintMode(Canvas& canvas, const Picture& picture) {  // the button for a competition
  // The shape chooses the layout: 200 x 500 is tall, 300 x 290 is square because 290 is above 270,
  // and 616 x 290 is neither, so its symbol goes to the right and its name to the left.
  const double w = picture.width, h = picture.height;
  // Tall: the name is written vertically below the symbol; square: the name is above it.
  const bool tall = h > 2 * w, square = !tall && h > .9 * w;
  const bool named = !picture.caption.empty();
  const double foot = h - (tall ? 84 : 46), x = tall || square ? w / 2 : w - h * .46;
  // A square card with a name moves its symbol down to the middle, which frees the top for the
  // text.
  const double y = tall ? w * .6 : square && named ? h * .5 : h * .42;
  const std::string card = box(4, 4, w - 8, h - 12, 16);
  canvas.shadow(card, 4, 6, .4, 4);
  canvas.edged(card, canvas.down(0, h, {0x1C4F69, 0x0C2433}), 3);
  {
    const auto inside = canvas.clip(card);
    if (picture.is("night"))
      drawStadium(canvas, w, h, h * .66);
    else
      drawGround(canvas, w, h, picture.value("tone", "club"));
    drawRays(canvas, x, y, h * .8, 18, 0xFFE9C0, .3);
    canvas.fill(box(0, foot, w, h - foot), 0x0A1B28, .8);
    canvas.line(path("M0", foot, "H", w), 0x8FE0FF, 1, .35);
  }
  drawSymbol(canvas, picture.value("symbol", "ball"), x, y, picture.amount("large", tall ? w * .66 : h * .56),
             picture.value("ink", "gold"), 4);
  canvas.line(box(7, 7, w - 14, h - 18, 13),
              canvas.down(0, h, {{0, 0xD8F6FF, .85}, {.4, 0x6FC3E4, .35}, {1, 0x2F6A85, .3}}), 2);
  if (const std::string about = picture.value("about"); !about.empty())
    canvas.text(18, foot + 19, about, Canvas::fitted(about, 17, w - 36),
                {.fill = 0xC9E4F2, .bold = 0, .side = Side::Left});
  // The gradient is centred on the text and reaches depth to either side, so each sign of a
  // vertical name runs through the full range of colour.
  const auto write = [&](double left, double top, const std::string& name, double size, double depth, Side side) {
    canvas.text(left, top, name, size,
                {.fill = canvas.down(top - depth, top + depth, {0xFFF3B0, 0xFF9A1F}),
                 .bold = .05,
                 .outline = 0x2A1004,
                 .side = side});
  };
  if (tall) {
    // A tall card's name may hold only signs of three bytes in UTF-8; a shorter or longer one
    // would shift the cuts and split the signs after it.
    constexpr size_t kSign = 3;  // bytes of a Chinese character
    const size_t signs = picture.caption.size() / kSign;
    // Signs share the space between the symbol and the foot, at most 56 each. At 200 x 700 that
    // space is 616 - 220 = 396: 4 signs would get 79.2 and are held to 56, while 8 get 44. The
    // added 1 leaves room at the end and avoids dividing by 0 for an empty name.
    const double step = std::min(56.0, (foot - w * 1.1) / static_cast<double>(signs + 1));
    for (size_t i = 0; i < signs; ++i)
      write(w / 2, w * 1.1 + step * (static_cast<double>(i) + .6), picture.caption.substr(kSign * i, kSign), step * .8,
            step / 2, Side::Middle);
  } else if (square) {
    write(w / 2, h * .16, picture.caption, Canvas::fitted(picture.caption, 42, w - 40), h * .08, Side::Middle);
  } else {
    const double title = h * (picture.is("lower") ? .67 : .24);  // "lower": the game writes above the title
    write(20, title, picture.caption, Canvas::fitted(picture.caption, h > 200 ? 42 : 30, w - h * .8), h * .1,
          Side::Left);
  }
  // The veil comes last so that it dims the symbol and the text as well.
  if (picture.state == 3) canvas.fill(card, 0x16232B, .58);
}

void paintSidePitch(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  const auto inside = canvas.clip(box(1, 1, w - 2, h - 2, 10));
  const double scale = h / 520;  // the lines are made for a pitch of about this width
  // The quarter turn about the top right corner makes the drawing's width run down and its length
  // run left, so h and w change places. Dividing by scale undoes the shrinking: 400 x 260 has
  // scale .5 and asks for a pitch of 520 x 800. The height must not be 0.
  const auto turned = canvas.move(w, 0, scale, 90);
  drawPitch(canvas, h / scale, w / scale, w / scale / 2, w / scale / 2 - 20);
}

}  // namespace painter
