#pragma once
#include <optional>
#include <vector>

#include "Data/Records/FootballPrizeVo.h"
#include "Net/BaseModel.h"

// What the club has reached in the activity.
struct WriteLegendMainInfoVo : BaseObject {
  FIELD(int, RemainingTime)  // seconds
  FIELD(int, CurLevel)
  FIELD(int, CurJindu)     // experience gained in this level
  FIELD(int, CurMaxJindu)  // experience that the next level needs
  FIELD(int, IsMaxLevel)   // not 0: there is no higher level
  FIELD(int, SoulNum)      // number of legend souls
  FIELD(int, OneConsume)   // price of one draw in souls; TenConsume: of many draws
  FIELD(int, TenConsume)
  FIELD(int, MaxBuChonNum)  // the most souls that can be bought at this VIP level
  FIELD(int, CurBuChonNum)  // number of souls that can still be bought
};

// A level with an award.
struct WriteLegendStageVo : BaseObject {
  enum State { Locked = 0, Ready = 1, Taken = 2 };
  FIELD(int, CurState)  // a value of State
  FIELD(int, NeedLevel)
  FIELD(int, Id)
  FIELD(std::string, Name)
  Dictionary<GoodsExVo> goods;
};

class WriteLegendModel : public BaseModel {
 public:
  enum Draw { Single = 1, Many = 2 };
  enum Claim { One = 1, All = 2 };
  Ref<WriteLegendMainInfoVo> mainInfoVo = make<WriteLegendMainInfoVo>();
  Dictionary<WriteLegendStageVo> stageDic;  // by index
  Dictionary<FootballPrizeVo> boxDic;       // prizes that can be drawn, by index
  Dictionary<GoodsExVo> prizeDic;           // goods of a draw or a claim
  std::optional<int> soulsLeft;             // after a draw or a purchase

  bool getMainInfo(int activityId, Call<> done) {
    return post(2152, {{"activityId", activityId}}, &WriteLegendModel::onGetMainInfoCb, done);
  }
  bool lotteryPrize(int activityId, int drawType, Call<> done) {
    return post(2153, {{"activityId", activityId}, {"drawType", drawType}}, &WriteLegendModel::onLotteryPrizeCb, done);
  }
  // With type One it claims the award with this id, with All each award that is ready.
  bool receivePrize(int activityId, int type, int awardId, Call<> done) {
    return post(2154, {{"activityId", activityId}, {"type", type}, {"awardId", awardId}},
                &WriteLegendModel::onReceivePrizeCb, done);
  }
  bool buyChips(int activityId, int count, Call<> done) {
    return post(2155, {{"activityId", activityId}, {"addSoulNum", count}}, &WriteLegendModel::onBuyChipsCb, done);
  }

 private:
  void onGetMainInfoCb(const Json::Value& data);
  void onLotteryPrizeCb(const Json::Value& data);
  void onReceivePrizeCb(const Json::Value& data) { parseCommonAward(list(data, "lvAwardList"), prizeDic); }
  void onBuyChipsCb(const Json::Value& data);
  void readLists(const Json::Value& data);
};
