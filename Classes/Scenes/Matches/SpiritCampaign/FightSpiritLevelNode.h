#pragma once
#include "Scenes/Common/Pages/Carousel.h"

class Control;

// The grades of the campaign as a row of cards. When one has come to rest in the middle it posts
// "FightSpiritLevelNode" with that card's place, counted from 1.
class FightSpiritLevelNode : public Carousel {
 public:
  FightSpiritLevelNode();
  void setCardList(const std::vector<int>& grades, int highestOpen);
  void setCurLevel(int highestOpen);  // the cards above it are dark
  void setButton(Control& left, Control& right);

 private:
  void previous() { turn(-1); }
  void next() { turn(1); }
  void updateLevelInfo(size_t index);
};
