#pragma once
#include "engine/ui/scroll.h"

// A text of some lines that is never typed in here: an area with its text at the upper left, or its placeholder while
// it is empty. The finger scrolls what is longer than the area.
class TextArea : public ScrollView, public TextTarget {
 public:
  explicit TextArea(Size area = {}, const std::string& placeholder = "", float fontSize = 20);
  void setPlaceholder(const std::string& placeholder);
  void setText(const std::string& text) override;  // to be read: from its beginning
  void showTyped(const std::string& text);         // while it is typed elsewhere: its end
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
