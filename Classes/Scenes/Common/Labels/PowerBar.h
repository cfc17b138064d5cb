#pragma once
#include "engine/draw/label.h"
#include "engine/draw/sprite.h"

// An attribute as a bar with its bonus behind it, and the numbers to its right. Its place is the middle of the bar.
class PowerBar : public Node {
 public:
  PowerBar(std::string_view valueBar, std::string_view bonusBar, std::string_view background);  // bonus bar "": none

  void updateItem(int base, int bonus, int most);  // nothing with a maximum below 1

 private:
  ProgressBar* addBar(std::string_view picture, float percent);

  ProgressBar *valueBar_ = nullptr, *bonusBar_ = nullptr;
  Label* label_ = nullptr;
};
