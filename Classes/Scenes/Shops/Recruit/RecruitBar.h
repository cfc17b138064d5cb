#pragma once
#include "engine/draw/sprite.h"

// A bar that draws fill, and that blinks when it is full. Its place is its middle.
class RecruitBar : public Node {
 public:
  RecruitBar(std::string_view track, std::string_view fill, std::string_view glow);
  void show(int value, int most);

 private:
  void blink();

  ProgressBar* fill_;
  Sprite* glow_;
};
