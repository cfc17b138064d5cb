#pragma once
#include "Model/Shops/Store/RechargeListModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class MixedRowList;
class LabelCoin;

// The packs of diamonds that are sold for real money, and the exchange of legend points for diamonds.
class StoreRechargePanel : public ScreenPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void requestMonthCard();
  void followPayment();
  void onGetMonthTimeCb(RechargeListModel& model);
  void requestList();
  void onGetRechargeListCb(RechargeListModel& model);
  void fillRow(Node& cell, size_t index);
  void showLegendPoints(int points, int exchanged);

  void onGoumaiCallback(Control* button);
  void doGoumaiCallback();

  void duihuanBtnCallback();
  void buyChips(int count);
  void onBuyLegendsCb(RechargeListModel& model);

  struct {
    int packId = 0, days = 0;
    long long finishTime = 0;
  } monthCard_;
  std::vector<Ref<RechargeVo>> packs_;
  Ref<RechargeVo> selected_;
  int exchangeCap_ = 0;
  int paid_ = 0;  // diamonds towards the VIP level when the month card was requested

  MixedRowList* list_ = nullptr;
  Node* empty_ = nullptr;
  LabelCoin* legendPoints_ = nullptr;
  Pending<RechargeListModel> model_;
};
