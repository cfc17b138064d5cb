#pragma once
#include "Model/TimeMerchantModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pop.h"

class ListView;

// Packages on sale until a countdown ends: one or two groups of them, a page each.
class TimeMerchantPop : public Pop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void requestOffer();
  void enterCb(TimeMerchantModle& model);
  void updateUI();
  void addGift(const TimeMerchantVo& gift);
  void arrBtnCallback();
  void updateTimeLab();
  void buyBtnCallback(Widget* button);
  void onBuyStatusCb(TimeMerchantModle& model);

  Ref<PushPackages> offers_;
  PushPackage* shown_ = nullptr;  // one of them
  int page_ = 0;
  Widget* root_ = nullptr;
  ListView* list_ = nullptr;
  Pending<TimeMerchantModle> model_;
};
