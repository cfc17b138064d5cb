#pragma once
#include "Model/Grounds/FootballClass/FootballClassModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Clock/SecondsLeft.h"

class TipItem;

// The entry of the football class: duels, lessons, homework, the ranking, and coins that build up over time.
class FootballClassLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  TipItem* addButton(const char* name, void (FootballClassLayer::*tap)(), std::optional<Vec> dot = {});
  void enterCb(FootballClassModel& model);
  void timeUpdateCb(FootballClassModel& model);
  void updatInfo();
  void restartClock();
  void updateTimeLab();
  void updateTime();
  void updateTips();

  void danLevels();
  void knowledge();
  void homework();
  void ranking();
  void handleJinBi();
  void lingquCoinCb(FootballClassModel& model);

  FCMainInfoVo info_;
  SecondsLeft countDown_;  // until coins can be claimed
  int finishStatus_ = 0;
  Pending<FootballClassModel> entry_, refresh_;
  Widget* root_ = nullptr;
  TipItem *homeworkTip_ = nullptr, *coinTip_ = nullptr, *knowledgeTip_ = nullptr;
};
