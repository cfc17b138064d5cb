/*
 * Shows text in pictures, through a label for either a bitmap font or a strip of characters. At
 * most one of the two labels exists; setFont() and setStrip() drop the other and build a new one
 * from text_, which is kept here for that purpose.
 */
#include "engine/ui/widgets.h"

PictureTextView::PictureTextView(const std::string& text, std::string_view font)
    : text_(text), bitmap_(make<BitmapLabel>(text, font)) {}

PictureTextView::PictureTextView(const std::string& text, std::string_view strip, float cellWidth, float cellHeight,
                                 char first)
    : text_(text), atlas_(make<AtlasLabel>(text, strip, cellWidth, cellHeight, first)) {}

void PictureTextView::setText(const std::string& text) {
  // Equal text returns early, so callers may set it each frame without causing a new arrangement.
  if (text == text_) return;
  text_ = text;
  if (bitmap_) bitmap_->setText(text);
  if (atlas_) atlas_->setText(text);
  changedPlace();
}

void PictureTextView::setStrip(std::string_view strip, float cellWidth, float cellHeight, char first) {
  bitmap_ = {};
  atlas_ = make<AtlasLabel>(text_, strip, cellWidth, cellHeight, first);
  changedPlace();
}

void PictureTextView::setFont(std::string_view font) {
  atlas_ = {};
  bitmap_ = make<BitmapLabel>(text_, font);
  changedPlace();
}

void PictureTextView::setGrey(bool grey) {
  if (bitmap_) bitmap_->setGrey(grey);
  if (atlas_) atlas_->setGrey(grey);
}

Size PictureTextView::size() const { return bitmap_ ? bitmap_->size() : atlas_ ? atlas_->size() : Size{}; }

void PictureTextView::draw(Canvas& canvas) {
  Node* shown = bitmap_ ? static_cast<Node*>(bitmap_.get()) : atlas_.get();
  if (!shown) return;
  const Color tint = drawnColor();
  // The label is drawn directly from here, so it gets the view's current colour and opacity before
  // each drawing.
  shown->setColor(tint);
  shown->setOpacity(tint.a);
  shown->draw(canvas);
}
