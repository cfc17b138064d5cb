#pragma once
#include "Scenes/Offers/NewServer/NewServerPanel.h"

class MixedRowList;

// Rewards for recharging, and a gift for everybody.
class NewServerRechargeLayer : public NewServerPanel {
 public:
  using NewServerPanel::NewServerPanel;
  bool init() override;
  void requestFreeAward();  // claims the free gift, which has a request of its own

 private:
  void requestInfo() override;
  void onInfo(NewServerModel& model);
  void showTiers();
  void showRow(Widget& row, size_t index);
  void addTier(Widget& row, NewServerRankVo& tier, float x);
  void showFreeGift(const NewServerRankVo& gift);
  void claim(Widget* button);
  void onClaimed(NewServerModel& model);
  void freeAwardCb(NewServerModel& model);

  std::vector<Ref<NewServerRankVo>> tiers_, listed_;  // listed_ has all tiers except for the free gift
  Ref<NewServerRankVo> claimed_;                      // the reward in the open request
  Button* free_ = nullptr;
  MixedRowList* list_ = nullptr;
};
