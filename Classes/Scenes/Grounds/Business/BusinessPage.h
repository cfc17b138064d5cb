#pragma once
#include "Scenes/Common/Pages/SubLayer.h"

class TipItem;

// The frame of the screens of the business game, with a picture as title.
class BusinessPage : public SubLayer {
 protected:
  // "depth": distance from the top of the middle area to the title's middle
  void setUp(std::string_view title, float depth = 75);
  TipItem* addAdventures();  // adds the adventures' button to the back bar, and returns its red dot
  static float middleTop();  // upper edge of the middle area

 private:
  void qiyuBtnCallback();
};
