#pragma once
#include <map>
#include <vector>

#include "Net/BaseModel.h"

// kModeBlocked means that the mode is open, but can't be played now.
enum TrainerModeStatus { kModeClosed = 0, kModeOpen = 1, kModeBlocked = 2 };

struct TrainerLegendVo : BaseObject {
  FIELD(int, OpenStatus)
  FIELD(int, MaxMatchId)
  FIELD(int, Diamond)
};

struct TrainerHaoMenVo : BaseObject {
  FIELD(int, OpenStatus)
  // The next four fields are prices: without events, with events, for the boss, and for inspiring.
  FIELD(int, DiamondZero)
  FIELD(int, DiamondOne)
  FIELD(int, MatchBoss)
  FIELD(int, Inspire)
  FIELD(int, MatchWin)  // number of wins that opens a blocked mode
};

struct TrainerEuroCupVo : BaseObject {
  FIELD(int, OpenStatus)
  FIELD(int, MatchCount)     // number of matches already played
  FIELD(int, MaxMatchCount)  // number of free matches
  FIELD(int, BuyCount)
  FIELD(int, MaxBuyCount)
  FIELD(int, MatchDiamond)

  std::map<int, int> buyPrices;  // by the number of the purchase
  std::vector<int> openTypes;

  long long matchesLeft() const { return 0LL + mMaxMatchCount + mMaxBuyCount - mBuyCount - mMatchCount; }
};

struct TrainerPeakVo : BaseObject {
  FIELD(int, OpenStatus)
  FIELD(int, Diamond)
};

// The choices for one job. Except for the counts and the type, each is 1 or 0.
struct HelpTrainMatchVo : BaseObject {
  FIELD(int, RichFamily)  // the elite clubs
  FIELD(int, EventCount)
  FIELD(int, MatchBoss)
  FIELD(int, Inspire)
  FIELD(int, Europe)
  FIELD(int, EuropeType)
  FIELD(int, MatchCount)
  FIELD(int, TeamClimbingTower)  // the legends' tower
  FIELD(int, Peak)
};

// What the trainer can play. A mode that is missing in the response is closed.
struct TrainerOffer {
  int fee = 0;  // added to the price of each chosen mode
  TrainerLegendVo legendInfo;
  TrainerHaoMenVo haoMenInfo;
  TrainerEuroCupVo euroCupInfo;
  TrainerPeakVo peakInfo;
  HelpTrainMatchVo lastRequest;
};

// Requests for the trainer, who plays up to four competitions in one timed job.
class TrainerModel : public BaseModel {
 public:
  bool getMainInfo(Call<> done) { return post(1603, &TrainerModel::onGetMainInfoCb, done, Asking); }
  bool getSweep(const HelpTrainMatchVo& job, Call<> done) {
    return post(1604, parametersOf(job), &TrainerModel::onGetSweepCb, done);
  }
  bool getPreviewAward(Call<> done) { return post(1605, &TrainerModel::onGetPreviewAwardCb, done, Asking); }
  bool getAward(Call<> done) { return post(1606, &TrainerModel::onAwardCb, done); }

  FIELD(int, MatchStatus)  // 2: running
  FIELD(int, MatchTime)    // seconds left
  FIELD(int, AwardStatus)  // 1: an award can be claimed

  TrainerOffer offer;
  Dictionary<Dictionary<GoodsExVo>> awardDic;  // by the kind of the section
  Dictionary<GoodsExVo> claimed;

 private:
  static Parameters parametersOf(const HelpTrainMatchVo& job);
  void onGetMainInfoCb(const Json::Value& data);
  void onGetSweepCb(const Json::Value& data);
  void onGetPreviewAwardCb(const Json::Value& data);
  void onAwardCb(const Json::Value& data) { parseCommonAward(member(data, "awardList"), claimed); }
};
