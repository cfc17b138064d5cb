#pragma once
#include "engine/draw/label.h"
#include "engine/draw/sprite.h"

// Shows an attribute as a bar, with a second bar for its bonus, and the numbers on the right. The node's position is
// the centre of the bar.
class PowerBar : public Node {
 public:
  PowerBar(std::string_view valueBar, std::string_view bonusBar, std::string_view background);  // bonusBar "": no bonus

  void updateItem(int base, int bonus, int most);  // does nothing if "most" is below 1

 private:
  ProgressBar* addBar(std::string_view picture, float percent);

  ProgressBar *valueBar_ = nullptr, *bonusBar_ = nullptr;
  Label* label_ = nullptr;
};
