#pragma once
#include "engine/draw/label.h"

// A text that appears character by character; "@" starts a new line. The node's position is the upper left corner.
class TyperLabel : public Node, public TextTarget {
 public:
  TyperLabel(const std::string& text, Size box, float fontSize, float speed);  // speed: seconds per character
  void startType();
  void endType();  // shows the whole text at once, without the callback
  bool isTyping() const { return typing_; }
  void setTypeSpeed(float seconds) { speed_ = seconds; }
  void setTypeEndCb(Call<TyperLabel*> call) { end_ = call; }
  void setColor(Color color) override { label_->setColor(color); }
  void setFontSize(float size) { label_->setFontSize(size); }
  void setText(const std::string& text) override;
  const std::string& text() const override { return text_; }

 private:
  int total() const { return static_cast<int>(signs_.size()); }
  void type();

  Label* label_;
  std::string text_;
  std::u32string signs_;
  float speed_;
  int count_ = 0;
  bool typing_ = false;
  Call<TyperLabel*> end_;
};
