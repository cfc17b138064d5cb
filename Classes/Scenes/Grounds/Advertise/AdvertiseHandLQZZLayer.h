#pragma once
#include <array>

#include "Scenes/Grounds/Advertise/DealPage.h"

// A league sponsorship. The three leading clubs share it, and other clubs can challenge them for their ranks.
class AdvertiseHandLQZZLayer : public TimedDealPage {
 public:
  explicit AdvertiseHandLQZZLayer(int brandId);
  bool init() override;
  void onEnter() override;

 private:
  void show(Model& model) override;
  void updateRankInfo();
  void showHolder(Widget& panel, AdRankVo& holder);
  void updateBottomInfo();

  void tiaoZhanBtnClicked(Widget* button);
  void clubBtnClicked(Widget* crest);
  void negotiate();
  void signOrClaim();

  Ref<AdLQZZVo> deal_ = make<AdLQZZVo>();
  std::array<TextView*, 9> labels_{};
  Widget *ranks_ = nullptr, *negotiate_ = nullptr, *giveUp_ = nullptr, *sign_ = nullptr;
  AmountBehind reward_;
};
