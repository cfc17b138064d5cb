#pragma once
#include "Scenes/Grounds/Advertise/DealPage.h"

class PageArrows;

// A public-welfare project, in which several clubs take part.
class AdvertisePublicWelfareLayer : public TimedDealPage {
 public:
  explicit AdvertisePublicWelfareLayer(int brandId);
  bool init() override;

 private:
  void show(Model& model) override;
  void showPartners();
  void pageScrollCallback();
  void signOrClaim();

  Ref<AdPublicWelfareVo> project_;  // null before the first response
  PageView* pages_ = nullptr;
  PageArrows* arrows_ = nullptr;
  Widget *sign_ = nullptr, *giveUp_ = nullptr;
  TextView* labels_[5] = {};
  AmountBehind reward_;
};
