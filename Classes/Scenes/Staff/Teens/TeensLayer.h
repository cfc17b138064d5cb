#pragma once
#include "Scenes/Staff/Teens/TeensPage.h"

class TipItem;

// The home page of the youth academy, with buttons for its four parts.
class TeensLayer : public TeensPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  enum Focus { kUnknown = -1, kNobody = 0, kFollowed = 1, kBarred = 2 };

  void load();
  void enterCb(TeensModel& model);
  void resetAni();
  bool isDataLoaded();  // whether the data is loaded; if not, requests it
  bool mayTrain();      // whether the followed player can train; if not, tells why
  void openTrial();
  void openSquad();
  void openTraining();
  void openTargets();

  TipItem* tip_ = nullptr;
  TeensPlayerVo followed_;
  Dictionary<TeensTalkVo> talks_;
  int focusStatus_ = kUnknown, assessmentId_ = 0;
};
