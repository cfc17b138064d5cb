#pragma once
#include "Scenes/Common/Pages/Carousel.h"

class Control;

// The grades of the campaign as a row of cards. When a card has stopped in the middle, "FightSpiritLevelNode" is posted
// with its number, from 1.
class FightSpiritLevelNode : public Carousel {
 public:
  FightSpiritLevelNode();
  void setCardList(const std::vector<int>& grades, int highestOpen);
  void setCurLevel(int highestOpen);  // darkens the cards above this grade
  void setButton(Control& left, Control& right);

 private:
  void previous() { turn(-1); }
  void next() { turn(1); }
  void updateLevelInfo(size_t index);
};
