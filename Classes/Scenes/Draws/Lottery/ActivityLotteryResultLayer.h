#pragma once
#include "Model/Draws/Lottery/ActivityLotteryModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class LotteryList;

// The ended matches with the winnings to claim, and the player's results so far.
class ActivityLotteryResultLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  void onGetLotteryEndList(ActivityLotteryModel& model);
  void notificationCallback();
  void updateLabelCallback(Object* log);

  LotteryList* list_ = nullptr;
  Sprite* none_ = nullptr;
  Label *deadline_ = nullptr, *last_ = nullptr, *current_ = nullptr, *total_ = nullptr;
  Pending<ActivityLotteryModel> model_;
};
