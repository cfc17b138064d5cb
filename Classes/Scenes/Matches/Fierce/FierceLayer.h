#pragma once
#include "Model/Matches/Fierce/FierceModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Matches/Fierce/FierceAwardPop.h"

class Carousel;
class LabelCoin;

// The levels of the fierce challenge. While a level is being played, its match screen replaces this one.
class FierceLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void addPanel();
  void addTime();
  void addLevels();
  void enterCb(FierceModel& model);
  void initLevelPane();
  void updateLevelInfo(size_t index);
  void updateOtherInfo();
  void chooseLevel(size_t index);
  void turnLevels(int places);
  void previousLevel() { turnLevels(-1); }
  void nextLevel() { turnLevels(1); }
  void followLevels();

  void tiaozhanBtnCallback();
  void selectLevelCb();
  void saodangBtnCallback();
  void saodangCb(FierceModel& model);

  FierceHomeVo home_;
  FierceLevelVo selected_;
  size_t front_ = 0;  // index of the selected level
  Carousel* levels_ = nullptr;
  Label *about_ = nullptr, *condition_ = nullptr, *count_ = nullptr, *timeTitle_ = nullptr, *time_ = nullptr;
  ControlButton* challenge_ = nullptr;
  LabelCoin* sweepPrice_ = nullptr;
  FierceAwards awards_;
  Pending<FierceModel> model_;
};
