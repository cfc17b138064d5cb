#pragma once
#include "Model/Festivals/AsianCup/AsianCupForecastModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimPop.h"

// What the forecasts win, and the gifts for the number of right ones. After each claim "AsianCupTip" tells whether
// another waits.
class AsianCupAwardPop : public ClaimPop {
 public:
  static constexpr const char* kTip = "AsianCupTip";
  static AsianCupAwardPop* show(int activityId) { return Pop::show<AsianCupAwardPop>(activityId); }
  explicit AsianCupAwardPop(int activityId);
  bool init() override;
  void onEnter() override;

 private:
  void onAwards(AsianCupForecastModel& model);
  void showGifts();
  void openGift(int number);
  void claim(const Claim& award) override { take(award.id, false); }
  void take(int id, bool isGift);
  void onTaken(AsianCupForecastModel& model);

  int activityId_;
  GiftBar* gifts_ = nullptr;
  Dictionary<AsianCupAwardVo> countListDic_;
  int takenId_ = 0;  // of the claim that is out
  bool takesGift_ = false;
  Pending<AsianCupForecastModel> model_;
};
