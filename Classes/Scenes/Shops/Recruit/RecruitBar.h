#pragma once
#include "engine/draw/sprite.h"

// A progress bar that grows with each draw, and blinks when it is full. The node's position is the bar's middle.
class RecruitBar : public Node {
 public:
  RecruitBar(std::string_view track, std::string_view fill, std::string_view glow);
  void show(int value, int most);

 private:
  void blink();

  ProgressBar* fill_;
  Sprite* glow_;
};
