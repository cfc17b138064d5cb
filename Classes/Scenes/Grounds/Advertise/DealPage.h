#pragma once
#include "Model/Grounds/Advertise/AdvertisePvpModel.h"
#include "Scenes/Grounds/Advertise/BrandWidgets.h"
#include "Scenes/Grounds/Advertise/SponsorPage.h"

// The differences between the kinds of deals.
struct DealKind {
  const char* layout;
  int rule;
  bool (AdvertiseCenterModel::*info)(int brandId, Call<> done);
  float refreshSeconds = 0;  // 0: the data is only loaded when the page is entered
  bool closesWhenGone = true;
  int alsoChanged = 0;  // code of a refused signing after which the page also loads its data again
};

// The page of one deal, where the player signs it, follows it, gives it up and claims its award. After a claim the page
// closes.
class DealPage : public SponsorPage {
 public:
  // Returns the page for a kind of deal, or null for an unknown kind.
  static Ref<DealPage> of(int kind, int brandId);
  static void open(int kind, int brandId);

 protected:
  DealPage(const DealKind& kind, int brandId) : brandId_(brandId), kind_(kind) {}
  void setUp();
  virtual void show(Model& model) = 0;  // called for each response with the deal's data

  void ask(Request& request) override { request.send(this, &DealPage::onInfo, kind_.info, brandId_); }
  void claimIsOver() override { close(); }
  void sign() { request_.send(this, &DealPage::onQianyueCb, &Model::getQianyue, brandId_); }
  void challenged(AdvertisePvpModel& match);
  static void viewClub(const std::string& uid);

  void showEnded(bool ended);  // switches the time bar between "ended" and the time left
  static void offer(Widget& button, bool offered, const char* title = "");

  const int brandId_;
  Widget* timeBar_ = nullptr;
  ImageView* card_ = nullptr;

 private:
  void onInfo(Model& model);
  void onQianyueCb(Model& model);

  const DealKind& kind_;
};

// A deal page with a timer. When the time is up, a signed deal is loaded again, and any other page closes.
class TimedDealPage : public DealPage {
 protected:
  using DealPage::DealPage;
  void setUp();
  void showTime(int endTime, bool ended, bool isSigned);
  void giveUp() { askToGiveUp(brandId_, left_); }

 private:
  void timerCb();
  CommonTimer* timer_ = nullptr;
  SecondsLeft left_;
  bool isSigned_ = false;
};
