#pragma once
#include "Model/Offers/Funds/ActivityFundEveryDayModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Goods/AwardPop.h"
#include "Scenes/Common/Labels/Ticker.h"

// The goods that a daily fund pays. After a claim, "FundEveryDayLayer" is posted.
class ActivityFundEveryDayAwardPop : public AwardPop {
 public:
  enum Kind { Preview = 0, Claim = 1, Invested = 2 };
  static void show(const ActiveFundVo& fund, Kind kind) { Pop::show<ActivityFundEveryDayAwardPop>(fund, kind); }
  ActivityFundEveryDayAwardPop(const ActiveFundVo& fund, Kind kind);
  bool init() override;

 private:
  void take() override;
  void onLingquCb(ActivityFundEveryDayModel& model);

  int id_;
  Pending<ActivityFundEveryDayModel> model_;
};

// A strip in which messages about the draws of other clubs run again and again.
class ActivityFundEveryDayTime : public TickerStrip {
 public:
  ActivityFundEveryDayTime();
  void onEnter() override;
  void stopFund();  // stops the requests for new messages until the strip enters the stage again

 private:
  void getAffich();
  void onGetAfficheListCb(ActivityFundEveryDayModel& model);
  void showAll();

  Label* waiting_;
  std::vector<Ref<ActiveFundMarqueeVo>> last_;
  Pending<ActivityFundEveryDayModel> model_;
};

// A short text with a title.
class ActivityFundEveryDayTipPop : public Pop {
 public:
  static ActivityFundEveryDayTipPop* show(const std::string& title, const std::string& text);
  // Returns a text like "a|b" as numbered pieces, with "ending" after each.
  static std::string convert_string(const std::string& text, const std::string& separator, const std::string& ending);
  bool init() override;
};
