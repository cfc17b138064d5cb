/*
 * Draws text from pictures of signs in two ways. BitmapLabel works out its glyphs when its text or
 * font is set and only replays that list in draw. AtlasLabel keeps no list: it cuts a strip into
 * equal cells and finds the cell for each byte of the text while it draws. Both keep the font or
 * strip they had when a new one can't be loaded.
 */
#include "engine/base/text.h"
#include "engine/draw/bitmapfont.h"
#include "engine/draw/label.h"

namespace {

Color drawnColor(Color color, int opacity) {
  color.a = static_cast<uint8_t>(opacity);
  return color;
}

}  // namespace

BitmapLabel::BitmapLabel(const std::string& text, std::string_view font, float width, Align align)
    : text_(text), wrap_(width), align_(align) {
  setAnchor(0.5f, 0.5f);
  setFont(font);
}

void BitmapLabel::setText(const std::string& text) {
  if (text == text_) return;
  text_ = text;
  layOut();
}

void BitmapLabel::setFont(std::string_view font) {
  if (auto loaded = BitmapFont::load(font)) font_ = loaded;
  layOut();
}

// Places glyphs relative to the top of their line first and moves them at the end, since the
// label's height and the free space beside each line are known only then. Y grows upwards.
void BitmapLabel::layOut() {
  glyphs_.clear();
  const auto* font = static_cast<const BitmapFont*>(font_.get());
  if (!font || text_.empty()) return setSize(0, 0);

  struct Line {
    size_t end;
    float width;
  };
  std::vector<Line> lines;
  float x = 0, widest = 0;
  char32_t before = 0;
  const auto endLine = [&] {
    lines.push_back({glyphs_.size(), x});
    widest = std::max(widest, x);
    x = 0, before = 0;
  };
  for (const char32_t point : codePoints(text_)) {
    if (point == '\n') {
      endLine();
      continue;
    }
    const auto sign = font->signs.find(point);
    if (sign == font->signs.end()) continue;
    // With wrap_ at 100, x at 90 and an advance of 15, the sign starts a new line. Without x > 0,
    // a sign wider than wrap_ would leave an empty line before it.
    if (wrap_ > 0 && x > 0 && x + sign->second.advance > wrap_) endLine();
    if (!font->kerning.empty())
      if (const auto pair = font->kerning.find(static_cast<uint64_t>(before) << 32 | point);
          pair != font->kerning.end())
        x += pair->second;
    const Rect& part = sign->second.part;
    if (part.width > 0 && part.height > 0)
      glyphs_.push_back({part, {x + sign->second.x, -sign->second.y - part.height, part.width, part.height}});
    x += sign->second.advance;
    before = point;
  }
  endLine();

  const Size size{wrap_ > 0 ? wrap_ : widest, font->line * static_cast<float>(lines.size())};
  size_t next = 0;
  for (size_t i = 0; i < lines.size(); ++i)
    for (; next < lines[i].end; ++next) {
      glyphs_[next].to.x += (size.width - lines[i].width) * static_cast<float>(align_) / 2;
      glyphs_[next].to.y += size.height - font->line * static_cast<float>(i);
    }
  setSize(size);
}

void BitmapLabel::draw(Canvas& canvas) {
  if (glyphs_.empty()) return;
  // A list with glyphs implies a font, since layOut empties the list before it returns without
  // one.
  const Picture& page = *static_cast<const BitmapFont*>(font_.get())->page;
  const Color tint = drawnColor(color(), drawnOpacity());
  for (const Glyph& glyph : glyphs_) canvas.picture(page, glyph.part, glyph.to, tint, shade_);
}

AtlasLabel::AtlasLabel(const std::string& text, std::string_view picture, float cellWidth, float cellHeight, char first)
    : text_(text) {
  setAnchor(0.5f, 0.5f);
  setStrip(picture, cellWidth, cellHeight, first);
}

void AtlasLabel::setText(const std::string& text) {
  text_ = text;
  setSize(cell_.width * static_cast<float>(text_.size()), cell_.height);
}

void AtlasLabel::setStrip(std::string_view picture, float cellWidth, float cellHeight, char first) {
  if (auto strip = pictures::load(picture)) strip_ = strip;
  cell_ = {cellWidth, cellHeight}, first_ = first;
  setText(text_);
}

void AtlasLabel::draw(Canvas& canvas) {
  if (!strip_ || cell_.width < 1 || cell_.height < 1) return;
  const Color tint = drawnColor(color(), drawnOpacity());
  // The half pixel keeps a quotient from falling just below a whole number: 128.5 / 12.8 is about
  // 10.04, so 10 columns.
  const int columns = std::max(1, static_cast<int>((strip_->size().width + 0.5f) / cell_.width));
  const int rows = std::max(1, static_cast<int>((strip_->size().height + 0.5f) / cell_.height));
  for (size_t i = 0; i < text_.size(); ++i) {
    const int cell = static_cast<unsigned char>(text_[i]) - static_cast<unsigned char>(first_);
    // With '0' as first_, '7' is cell 7. A space is -16 and draws nothing, but still takes up a
    // cell, since the place depends on i alone.
    if (cell < 0 || cell >= columns * rows) continue;
    canvas.picture(*strip_,
                   {static_cast<float>(cell % columns) * cell_.width, static_cast<float>(cell / columns) * cell_.height,
                    cell_.width, cell_.height},
                   {static_cast<float>(i) * cell_.width, 0, cell_.width, cell_.height}, tint, shade_);
  }
}
