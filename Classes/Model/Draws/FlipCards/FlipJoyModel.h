#pragma once
#include "Net/BaseModel.h"

// One of the eight cards.
struct FlipJoyCardVo : BaseObject {
  enum Kind { Goods = 1, Number = 2 };
  FIELD(int, Id)
  FIELD(int, Type)             // Kind
  FIELD(int, Quality)          // 1 and 2: with a flag
  FIELD(int, Num)              // on a card with a number
  Dictionary<GoodsExVo> prop;  // on one with goods, if there are any: under 0
};

// What another club has won.
struct FlipJoyRankVo : BaseObject {
  FIELD(std::string, TeamName)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(std::string, PropName)
  FIELD(int, PropNum)
};

struct FlipJoyInfoVo : BaseObject {
  FIELD(int, CountDown)  // seconds
  FIELD(int, FreeNum)
  FIELD(int, PropId)  // these two cards, by place, will be turned up next
  FIELD(int, NumId)
  FIELD(int, OneDiamond)  // the price of a single turn, and of a series
  FIELD(int, TenDiamond)
  Dictionary<FlipJoyCardVo> cardDic;  // 0 to 7
  std::vector<Ref<FlipJoyRankVo>> rankArray;
};

// The draw with eight cards, of which two are turned up.
class FlipJoyModel : public BaseModel {
 public:
  enum Turns { Single = 1, Series = 10 };
  Ref<FlipJoyInfoVo> info;         // none: the answer has told nothing
  Dictionary<GoodsExVo> awardDic;  // of a turn

  bool getMainInfo(int activityId, Call<> done) {
    return post(2012, {{"activityId", activityId}}, &FlipJoyModel::onGetMianInfoCb, done, Asking);
  }
  bool turnCard(int activityId, int turns, Call<> done) {
    return post(2013, {{"activityId", activityId}, {"cardNum", turns}}, &FlipJoyModel::onGetTrunAwardCb, done);
  }

 private:
  void onGetMianInfoCb(const Json::Value& data);
  void onGetTrunAwardCb(const Json::Value& data) { parseCommonAward(list(data, "propList"), awardDic); }
};
