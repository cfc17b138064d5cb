/*
 * Shows a text, or a placeholder while it is empty, in a view that scrolls only if the text is
 * higher than the view. Changes of text or size go through layOutText(); then setText() shows the
 * beginning, and showTyped() the end.
 */
#include "engine/ui/field.h"

FieldView::FieldView(Size area, const std::string& placeholder, float fontSize)
    : placeholder_(placeholder), label_(add(make<Label>(placeholder, fontSize))) {
  setAnchor(0.5f, 0.5f);
  setTouchable(false);
  label_->setAnchor(0, 1);
  setSize(area);
}

void FieldView::setPlaceholder(const std::string& placeholder) {
  placeholder_ = placeholder;
  setText(text_);
}

void FieldView::setText(const std::string& text) {
  text_ = text;
  layOutText();
  scrollToTop();
}

void FieldView::showTyped(const std::string& text) {
  text_ = text;
  layOutText();
  scrollToEnd();
}

void FieldView::setColor(Color color) {
  ScrollView::setColor(color);
  label_->setColor(color);
}

void FieldView::setSize(Size size) {
  ScrollView::setSize(size);
  layOutText();
}

void FieldView::layOutText() {
  label_->setText(text_.empty() ? placeholder_ : text_);
  label_->setBox({width(), 0});
  setInnerSize(label_->size());
  // The label's anchor is its upper left corner, so this puts its top at the top of the inner
  // area.
  label_->setPosition(0, innerSize().height);
  const bool isLonger = innerSize().height > height();
  setScrolls(isLonger);
  if (isLonger) setTouchable(true);
}
