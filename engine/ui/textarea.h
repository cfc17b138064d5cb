#pragma once
#include "engine/ui/scroll.h"

// A text of several lines. Nothing is typed into it directly: an EditBox takes the typing, and showTyped() shows the
// text here. While the text is empty, the placeholder is shown. The player can scroll a text that is too long.
class TextArea : public ScrollView, public TextTarget {
 public:
  explicit TextArea(Size area = {}, const std::string& placeholder = "", float fontSize = 20);
  void setPlaceholder(const std::string& placeholder);
  void setText(const std::string& text) override;  // scrolls to the beginning
  void showTyped(const std::string& text);         // for text that is being typed in an EditBox: scrolls to the end
  const std::string& text() const override { return text_; }
  void setAlign(Align align) { label_->setAlign(align); }
  void setColor(Color color) override;
  void setSize(Size size) override;
  using Node::setSize;
  std::string shownText() const override { return label_->text(); }

 private:
  void layOutText();
  std::string text_, placeholder_;
  Label* label_;
};
