#pragma once
#include "engine/draw/label.h"

// A text that is typed out sign by sign; "@" starts a new line. Its position is the upper left corner.
class TyperLabel : public Node, public TextTarget {
 public:
  TyperLabel(const std::string& text, Size box, float fontSize, float speed);  // speed: seconds a sign
  void startType();
  void endType();  // all of it at once, without the call back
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
