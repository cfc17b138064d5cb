#pragma once
#include "Scenes/Grounds/Advertise/AdvertisePage.h"
#include "Scenes/Grounds/Advertise/BrandWidgets.h"

// A brand that is open for signing. Its button leads to the page of the deal.
class AdvertiseSignLayer : public AdvertisePage {
 public:
  AdvertiseSignLayer(const Ref<AdDetailVo>& brand, long long fans) : brand_(brand), fans_(fans) {}
  bool init() override;
  void onEnter() override;

 private:
  void showTerms(Widget& board);
  void signClicked();

  const Ref<AdDetailVo> brand_;
  const long long fans_;
  AmountBehind reward_, gain_;
};
