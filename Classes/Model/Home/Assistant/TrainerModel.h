#pragma once
#include <map>
#include <vector>

#include "Net/BaseModel.h"

enum TrainerModeStatus { kModeClosed = 0, kModeOpen = 1, kModeBlocked = 2 };  // blocked: open, but not now

struct TrainerLegendVo : BaseObject {
  FIELD(int, OpenStatus)
  FIELD(int, MaxMatchId)
  FIELD(int, Diamond)
};

struct TrainerHaoMenVo : BaseObject {
  FIELD(int, OpenStatus)
  FIELD(int, DiamondZero)  // prices: without events, with events, of the boss, of inspiring
  FIELD(int, DiamondOne)
  FIELD(int, MatchBoss)
  FIELD(int, Inspire)
  FIELD(int, MatchWin)  // what a blocked mode asks for
};

struct TrainerEuroCupVo : BaseObject {
  FIELD(int, OpenStatus)
  FIELD(int, MatchCount)     // played
  FIELD(int, MaxMatchCount)  // free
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

// The choices of one job: 1 or 0, but for the counts and the type.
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

// What the trainer can play. A mode that the answer leaves out is closed.
struct TrainerOffer {
  int fee = 0;  // on top, for each chosen mode
  TrainerLegendVo legendInfo;
  TrainerHaoMenVo haoMenInfo;
  TrainerEuroCupVo euroCupInfo;
  TrainerPeakVo peakInfo;
  HelpTrainMatchVo lastRequest;
};

// The trainer plays up to four competitions in one timed job.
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
  FIELD(int, AwardStatus)  // 1: waits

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
