/*
 * Keeps one label in a scrolling area and lays it out again whenever the text, placeholder or size
 * changes. setText() and showTyped() differ only in the end they scroll to afterwards.
 */
#include "engine/ui/textarea.h"

TextArea::TextArea(Size area, const std::string& placeholder, float fontSize)
    : placeholder_(placeholder), label_(add(make<Label>(placeholder, fontSize))) {
  setAnchor(0.5f, 0.5f);
  setTouchable(false);
  label_->setAnchor(0, 1);
  setSize(area);
}

void TextArea::setPlaceholder(const std::string& placeholder) {
  placeholder_ = placeholder;
  setText(text_);
}

void TextArea::setText(const std::string& text) {
  text_ = text;
  layOutText();
  scrollToTop();
}

void TextArea::showTyped(const std::string& text) {
  text_ = text;
  layOutText();
  scrollToEnd();
}

void TextArea::setColor(Color color) {
  ScrollView::setColor(color);
  label_->setColor(color);
}

void TextArea::setSize(Size size) {
  ScrollView::setSize(size);
  layOutText();
}

void TextArea::layOutText() {
  label_->setText(text_.empty() ? placeholder_ : text_);
  label_->setBox({width(), 0});
  setInnerSize(label_->size());
  // The label's anchor is its upper left corner, so this puts the first line at the top.
  label_->setPosition(0, innerSize().height);
  const bool isLonger = innerSize().height > height();
  setScrolls(isLonger);
  // Only switched on here; a text that fits leaves the setting as it was.
  if (isLonger) setTouchable(true);
}
