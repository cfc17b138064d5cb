#pragma once
#include "engine/draw/label.h"

// The logo, with a progress bar and a line of text below it.
class UpdateBar : public Node {
 public:
  bool init() override;
  void setPercent(int percent) { bar_->setPercent(static_cast<float>(percent)); }
  void setText(const std::string& text) { label_->setText(text); }

 private:
  ProgressBar* bar_ = nullptr;
  Label* label_ = nullptr;
};
