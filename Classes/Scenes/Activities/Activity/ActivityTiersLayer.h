#pragma once
#include "Scenes/Activities/Activity/ActivityCommonLayer.h"
#include "Scenes/Common/Boards/ClaimList.h"

// Rewards for recharges (in total, or a single one), for spending, for team levels or for days of login.
class ActivityTiersLayer : public ActivityCommonLayer {
 public:
  ActivityTiersLayer(int activityId, Kind kind);
  bool init() override;
  void onEnter() override;

 private:
  struct Rules;
  static const Rules& rulesOf(Kind kind);
  void showInfo(ActivityCommonModel& model) override;
  void claim(const Claim& tier);
  void onActivityLingquCb();
  void showDot();

  const Rules& rules_;
  ClaimList* list_ = nullptr;
  Claim claimed_;
  bool showsClaimTip_ = false;
};
