#pragma once
#include "Model/Shops/TimeMerchant/TimeMerchantModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class ListView;

// Packages on sale until a countdown ends: one or two groups of them, a page each. A tap on a package opens it, and
// the buy button is for the one opened last.
class TimeMerchantPop : public Pop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  struct Page {
    Ref<PushPackage> group;
    ListView* list = nullptr;
    long long end = 0;  // on the game clock
    int open = 0;       // the row of the open package, from 1; 0: none
    int chosen = 0;     // of the one that was opened last: the buy button is for it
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
  TimeMerchantVo* selected() const;  // none: nothing was opened yet

  // ---- buying
  void buyBtnCallback();
  void requestBuyStatus(const Ref<TimeMerchantVo>& gift);
  void onBuyStatusCb();
  void tellPurchase(const PushPackages& offer);
  static const TimeMerchantVo* sameIn(const PushPackages& offer, const TimeMerchantVo& gift);

  Ref<PushPackages> offer_;
  Ref<TimeMerchantVo> wanted_;   // that the request is about
  Ref<TimeMerchantVo> paidFor_;  // until an offer shows it as bought
  int paid_ = 0;                 // the diamonds towards the VIP level when the offer was asked for
  std::vector<Page> pages_;
  size_t page_ = 0;
  bool running_ = false;  // the countdown
  Widget* root_ = nullptr;
  Node* sheets_ = nullptr;  // the lists of both pages, side by side
  Pending<TimeMerchantModle> model_;
};
