#pragma once
#include "Model/Grounds/Advertise/AdvertisePvpModel.h"
#include "Scenes/Grounds/Advertise/BrandWidgets.h"
#include "Scenes/Grounds/Advertise/SponsorPage.h"

// What differs between the deals of each kind.
struct DealKind {
  const char* layout;
  int rule;
  bool (AdvertiseCenterModel::*info)(int brandId, Call<> done);
  float refreshSeconds = 0;  // 0: it is loaded on entry only
  bool closesWhenGone = true;
  int alsoChanged = 0;  // another code after which signing loads it anew
};

// The page of one deal: it is signed, followed, given up and claimed here. After a claim the page closes.
class DealPage : public SponsorPage {
 public:
  // By the brand's kind; none for an unknown one.
  static Ref<DealPage> of(int kind, int brandId);
  static void open(int kind, int brandId);

 protected:
  DealPage(const DealKind& kind, int brandId) : brandId_(brandId), kind_(kind) {}
  void setUp();
  virtual void show(Model& model) = 0;  // a fresh answer

  void ask(Request& request) override { request.send(this, &DealPage::onInfo, kind_.info, brandId_); }
  void claimIsOver() override { close(); }
  void sign() { request_.send(this, &DealPage::onQianyueCb, &Model::getQianyue, brandId_); }
  void challenged(AdvertisePvpModel& match);
  static void viewClub(const std::string& uid);

  void showEnded(bool ended);  // in the time bar
  static void offer(Widget& button, bool offered, const char* title = "");

  const int brandId_;
  Widget* timeBar_ = nullptr;
  ImageView* card_ = nullptr;

 private:
  void onInfo(Model& model);
  void onQianyueCb(Model& model);

  const DealKind& kind_;
};

// Whose time is counted by a timer: when it has run out, a signed deal is loaded anew, and any other page closes.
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
