#pragma once
#include "Scenes/Staff/Teens/TeensPage.h"

class TipItem;

// The home of the youth academy, with its four entries.
class TeensLayer : public TeensPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  enum Focus { kNobody = 0, kFollowed = 1, kBarred = 2 };

  void enterCb(TeensModel& model);
  void resetAni();
  bool mayTrain() const;  // else it says why not
  void openTrial();
  void openSquad();
  void openTraining();
  void openTargets();

  TipItem* tip_ = nullptr;
  TeensPlayerVo followed_;
  Dictionary<TeensTalkVo> talks_;
  int focusStatus_ = kNobody, assessmentId_ = 0;
};
