#pragma once
#include "Model/Draws/CapriceCard/ActivityCapriceCardModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimPop.h"

class RankBoard;

// Returns how full the bar below the gifts is, in percent. The way to each gift takes a fifth of the bar.
float capricePercent(std::span<const Chest> gifts, int collected, int most);

// The awards for the collection: gifts over a bar, and a list of awards, some of which can be earned several times.
class CapriceCardAwardPop : public ClaimPop {
 public:
  explicit CapriceCardAwardPop(int activityId);
  bool init() override;
  void onEnter() override;

 private:
  void enterCb(ActivityCapriceCardModel& model);
  void updateAwardPer();
  void updateListView();
  void openGift(int number);
  void claim(const Claim& award) override;
  bool requestLingqu(const Ref<CapriceCardAwardVo>& award,
                     void (CapriceCardAwardPop::*then)(ActivityCapriceCardModel&));
  void onGiftCb(ActivityCapriceCardModel& model);
  void onLignquCb(ActivityCapriceCardModel& model);

  int activityId_, collected_ = 0, most_ = 0;
  std::vector<Ref<CapriceCardAwardVo>> gifts_, awards_;
  Ref<CapriceCardAwardVo> claimed_;
  GiftBar* bar_ = nullptr;
  Pending<ActivityCapriceCardModel> request_;
};

// The ranking while cards can still be drawn.
class CapriceCardRankPop : public Pop {
 public:
  explicit CapriceCardRankPop(int activityId) : activityId_(activityId) {}
  bool init() override;
  void onEnter() override;

 private:
  void enterCb(ActivityCapriceCardModel& model);
  void showRow(Widget& row, size_t index);

  int activityId_;
  std::vector<Ref<CapriceCardRankVo>> places_;
  Widget* layout_ = nullptr;
  RankBoard* board_ = nullptr;
  Pending<ActivityCapriceCardModel> request_;
};
