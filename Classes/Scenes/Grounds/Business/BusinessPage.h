#pragma once
#include "Scenes/Common/Pages/SubLayer.h"

class TipItem;

// The screens of the business game, with a picture as their title.
class BusinessPage : public SubLayer {
 protected:
  static constexpr int kLesson = 20;                     // the tutorial's
  void setUp(std::string_view title, float depth = 75);  // of its middle, below the top of the middle area
  TipItem* addAdventures();                              // their button on the back bar; answers its red dot
  static float head();                                   // the top of the middle area

 private:
  void qiyuBtnCallback();
};
