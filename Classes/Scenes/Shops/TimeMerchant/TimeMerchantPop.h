#pragma once
#include "Model/Shops/TimeMerchant/TimeMerchantModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class ListView;

// Packages on sale until a countdown ends, in one or two groups with a page each. A tap on a package opens it. The buy
// button buys the package opened last.
class TimeMerchantPop : public Pop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  struct Page {
    Ref<PushPackage> group;
    ListView* list = nullptr;
    long long end = 0;  // server time
    int open = 0;       // the row of the open package, from 1; 0: none
    int chosen = 0;     // row of the package opened last, which the buy button buys
  };
  // ---- the offer
  void requestOffer();
  void followPayment();
  void enterCb(TimeMerchantModle& model);
  void setData(const Ref<PushPackages>& offer);
  bool takeStatus(const PushPackages& offer);
  void updateUI();
  void addPage(Node& pages, PushPackage& group);
  void addRow(Page& page, int number);
  void updateTimeLab();

  // ---- its packages
  void titleBtnCallback(Widget* row);
  void open(Page& page, int row);
  void closeOpen(Page& page);
  void arrBtnCallback(Widget* arrow);
  void showArrows();
  void updateBuyBtn();
  TimeMerchantVo* selected() const;  // null: no package was opened yet

  // ---- buying
  void buyBtnCallback();
  void requestBuyStatus(const Ref<TimeMerchantVo>& gift);
  void onBuyStatusCb();
  void tellPurchase(const PushPackages& offer);
  static const TimeMerchantVo* sameIn(const PushPackages& offer, const TimeMerchantVo& gift);

  Ref<PushPackages> offer_;
  Ref<TimeMerchantVo> wanted_;   // package of the open request
  Ref<TimeMerchantVo> paidFor_;  // paid for, but not yet listed as bought
  int paid_ = 0;                 // diamonds towards the VIP level when the offer was requested
  std::vector<Page> pages_;
  size_t page_ = 0;
  bool running_ = false;  // whether the countdown is running
  Widget* root_ = nullptr;
  Node* sheets_ = nullptr;  // the lists of both pages, side by side
  Pending<TimeMerchantModle> model_;
};
