#pragma once
#include "Model/Festivals/AsianCup/AsianCupForecastModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimPop.h"

// The awards for right forecasts, and the gifts for their number. After each claim the notification "AsianCupTip" says
// whether another award can be claimed.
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
  int takenId_ = 0;  // id of the award in the open request
  bool takesGift_ = false;
  Pending<AsianCupForecastModel> model_;
};
