/*
 * Lays out a text and draws it with character pictures made for the size at which it is seen. Two
 * results are kept: layOut() computes lines and pen positions in points when the text or its
 * format has changed, and paint() selects the pictures when the scale has changed. draw() brings
 * both up to date, then draws the outlines and the characters over them. size() and lineCount()
 * lay out on demand as well, so setters need only mark the layout as old.
 */
#include "engine/draw/label.h"

#include <cmath>

#include "engine/base/whole.h"
#include "engine/draw/font.h"
#include "engine/draw/ink.h"
#include "engine/draw/textshape.h"

namespace {

font::Ink hostInk = nullptr, hostHintInk = nullptr;

// A side of the box that is 0 is fitted to the text. The small subtraction keeps a rounding error
// from adding a point: a width of 100.004 gives 100, not 101.
Size measured(const TextShape& shape, float fontSize, Size box) {
  return {box.width > 0 ? box.width : std::ceil(shape.width - 0.01f),
          box.height > 0 ? box.height : std::ceil(static_cast<float>(shape.lines.size()) * fontSize * font::kLine)};
}

}  // namespace

void font::setInk(Ink ink) { hostInk = ink; }
void font::setHintInk(Ink ink) { hostHintInk = ink; }
Color font::hintInk(Color color) { return hostHintInk ? hostHintInk(color) : color; }

Size measureText(const std::string& text, float fontSize, Size box) {
  return measured(TextShape(text, fontSize, box.width), fontSize, box);
}

// The colour's alpha becomes the node's opacity, since draw() replaces the alpha with
// drawnOpacity().
Label::Label(const std::string& text, float fontSize, Color color) : text_(text), fontSize_(fontSize) {
  setAnchor(0.5f, 0.5f);
  setColor(color);
  setOpacity(color.a);
}

Label::Label(const std::string& text, float fontSize, Size box, Align align, VAlign valign)
    : text_(text), fontSize_(fontSize), box_(box), align_(align), valign_(valign) {
  setAnchor(0.5f, 0.5f);
}

// For changes that can alter the size, and with it the place that depends on the anchor. Alignment
// and outline leave the size alone, so their setters only reset laidOut_.
void Label::changed() {
  laidOut_ = false;
  changedPlace();
}

void Label::setText(const std::string& text) {
  if (text == text_) return;
  text_ = text;
  changed();
}
void Label::setFontSize(float size) {
  if (size == fontSize_) return;
  fontSize_ = size;
  changed();
}
void Label::setBox(Size box) {
  if (box == box_) return;
  box_ = box;
  changed();
}
void Label::setAlign(Align align, VAlign valign) {
  align_ = align, valign_ = valign;
  laidOut_ = false;
}
void Label::setOutline(Color color, float width) {
  outline_ = color, outlineWidth_ = width;
  // A new layout sets scale_ to 0, which makes the next draw() select outline pictures for the new
  // width.
  laidOut_ = false;
}

Size Label::size() const {
  if (!laidOut_) layOut();
  return measured_;
}
int Label::lineCount() const {
  if (!laidOut_) layOut();
  return lines_;
}

void Label::layOut() const {
  const TextShape shape(text_, fontSize_, box_.width);
  measured_ = measured(shape, fontSize_, box_);
  lines_ = static_cast<int>(shape.lines.size());
  signs_.clear();
  // The new signs have no pictures yet; a scale of 0 makes draw() call paint() without waiting for
  // a steady size.
  laidOut_ = true, scale_ = 0;
  const float line = fontSize_ * font::kLine, text = line * static_cast<float>(lines_);
  // The free height above the text. With a box of 100 and a text of 48 it is 0, 26 or 52. It is
  // negative if the text is higher than the box.
  const float above = (measured_.height - text) * (valign_ == VAlign::Top      ? 0
                                                   : valign_ == VAlign::Center ? 0.5f
                                                                               : 1.0f);
  // Runs on through the signs of all lines, so it must also advance over lines that are not shown.
  size_t next = 0;
  for (size_t i = 0; i < shape.lines.size(); ++i) {
    const TextShape::Line& one = shape.lines[i];
    // Upper edge of the line, with y upwards. The test below lets a line stick out of the box by
    // up to half its height.
    const float top = measured_.height - above - line * static_cast<float>(i);
    // In a box with a height only the lines inside it are shown; a single line always is.
    const bool shown = box_.height <= 0 || lines_ == 1 || (top <= measured_.height + line / 2 && top >= line / 2);
    // The alignment's value counts halves of the free width: with 40 points free, 1 moves the line
    // by 20.
    const float left = (measured_.width - one.width) * static_cast<float>(align_) / 2;
    for (; next < one.end; ++next)
      if (shown)
        signs_.push_back({shape.signs[next].glyph, {left + shape.signs[next].x, top - fontSize_ * font::kAscent}});
  }
}

// Puts the characters on whole pixels, and selects their pictures for the size at which they are seen.
void Label::paint(float scale) const {
  scale_ = scale;
  const auto quarters = toWhole<uint8_t>(outlineWidth_ * scale * 4);
  const font::Look look{toWhole<uint16_t>(std::fmin(std::fmax(fontSize_ * scale + 0.5f, 1.0f), 400.0f))};
  for (Sign& sign : signs_) {
    // Rounded in pixels, then turned back into points: at scale 2 a pen at 10.3 becomes 20.6, 21
    // and finally 10.5.
    sign.place = {std::round(sign.pen.x * scale) / scale, std::round(sign.pen.y * scale) / scale};
    sign.picture = font::glyph(sign.glyph, look);
    if (quarters) sign.outline = font::glyph(sign.glyph, {look.pixels, quarters});
  }
}

void Label::draw(Canvas& canvas) {
  if (!laidOut_) layOut();
  if (signs_.empty()) return;
  const Transform& at = canvas.transform();
  // Pixels per point of the label, whatever its rotation. The lower limit keeps the font at 6
  // pixels or more: for size 12 the scale is at least 0.5.
  const float frame = canvas.pixelsPerPoint(),
              seen = std::max(std::sqrt(at.a * at.a + at.b * at.b) * frame, 6 / fontSize_);
  // While the size changes from frame to frame, the pictures for the old size are scaled.
  if (scale_ != seen && (scale_ == 0 || seenScale_ == seen)) paint(seen);
  // Compared in the next frame. After a jump from 1 to 2, the first frame stretches the old
  // pictures and the second one, again at 2, selects new ones.
  seenScale_ = seen;
  // Size of a picture's pixel in points. It comes from scale_ and not from `seen`, since the
  // pictures were made for that scale.
  const float point = 1 / scale_;
  Color color = hostInk ? hostInk(this->color()) : this->color();
  color.a = static_cast<uint8_t>(drawnOpacity());
  if (shade_ == Canvas::Shade::Grey)
    color.r = color.g = color.b = static_cast<uint8_t>(0.299f * color.r + 0.587f * color.g + 0.114f * color.b);

  Vec shift;  // to the next whole pixel, unless the label is rotated or its size is changing
  // With 2 pixels per point, tx = 10.3 lies at pixel 20.6 and moves to 21, which is 0.2 points;
  // dividing by the label's scale turns that into its own units.
  if (at.b == 0 && at.c == 0 && at.a == at.d && at.a > 0 && scale_ == seen)
    shift = {(std::round(at.tx * frame) / frame - at.tx) / at.a, (std::round(at.ty * frame) / frame - at.ty) / at.a};
  const auto all = [&](int Sign::*which, Color tint) {
    for (const Sign& sign : signs_) {
      // Must come before the sizes are read, since they are unknown until the glyph is painted.
      const font::Glyph& glyph = font::ready(sign.*which);
      // glyph.top is the upper edge with y upwards, so subtracting the height gives the lower edge
      // that the target needs.
      const auto x = static_cast<float>(glyph.left), y = static_cast<float>(glyph.top - glyph.height);
      const auto w = static_cast<float>(glyph.width), h = static_cast<float>(glyph.height);
      canvas.pixels(glyph.spot, {static_cast<float>(glyph.spot.x), static_cast<float>(glyph.spot.y), w, h},
                    {sign.place.x + shift.x + x * point, sign.place.y + shift.y + y * point, w * point, h * point},
                    glyph.coloured ? Color{255, 255, 255, tint.a} : tint,
                    glyph.coloured ? shade_ : Canvas::Shade::Tinted);
    }
  };
  // All outlines come first, so that none covers the neighbouring character. They fade with the
  // label: an alpha of 255 at opacity 128 becomes 128.
  if (outlineWidth_ > 0) {
    Color outline = outline_;
    outline.a = static_cast<uint8_t>(outline.a * color.a / 255);
    all(&Sign::outline, outline);
  }
  all(&Sign::picture, color);
}
