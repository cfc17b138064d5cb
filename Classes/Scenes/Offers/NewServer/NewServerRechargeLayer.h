#pragma once
#include "Scenes/Offers/NewServer/NewServerPanel.h"

class MixedRowList;

// Rewards for recharging, and a gift for everybody.
class NewServerRechargeLayer : public NewServerPanel {
 public:
  using NewServerPanel::NewServerPanel;
  bool init() override;
  void requestFreeAward();  // the free gift by a request of its own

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

  std::vector<Ref<NewServerRankVo>> tiers_, listed_;  // the list has no free gift
  Ref<NewServerRankVo> claimed_;                      // what the request that is out is about
  Button* free_ = nullptr;
  MixedRowList* list_ = nullptr;
};
