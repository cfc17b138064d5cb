#pragma once
#include <array>

#include "Scenes/Grounds/Advertise/DealPage.h"

class CommonTabItem;

// A deal of brand marketing. The club can sign it, hold it, or challenge the club that holds it.
class AdvertiseHandPPYXLayer : public DealPage {
 public:
  explicit AdvertiseHandPPYXLayer(int brandId);
  bool init() override;

 private:
  void show(Model& model) override;
  void showPages();
  Ref<Widget> makePage(int kind);
  void fillDeal(Widget& page);
  void fillDefence(Widget& page);
  void fillFanEvent(Widget& page);
  void pageScrollCallback();
  void showButtons();
  void showGains();
  void updateTime();
  bool isEnded() const { return deal_->getEndTime() < 1; }

  void settleOrChallenge();
  void giveUpOrView();
  void signOrClaim();
  void requestJieSuan(int brandId);
  void onJieSuanCb(Model& model);

  Ref<AdPPXYVo> deal_;  // null before the first response
  std::array<TextView*, 8> labels_{};
  PageView* pages_ = nullptr;
  CommonTabItem* dots_ = nullptr;
  Widget *settle_ = nullptr, *giveUp_ = nullptr, *claim_ = nullptr;
  TextView* timeLeft_ = nullptr;
  AmountBehind gained_, reward_;
  LabelCoin* price_ = nullptr;
  SecondsLeft left_;
  long long began_ = 0;
  int settledFor_ = 0;  // diamonds paid to settle the deal
};
