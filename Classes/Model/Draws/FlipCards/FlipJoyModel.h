#pragma once
#include "Net/BaseModel.h"

// One of the eight cards.
struct FlipJoyCardVo : BaseObject {
  enum Kind { Goods = 1, Number = 2 };
  FIELD(int, Id)
  FIELD(int, Type)             // a value of Kind
  FIELD(int, Quality)          // 1 or 2: the card has a flag
  FIELD(int, Num)              // number on a card of kind Number
  Dictionary<GoodsExVo> prop;  // goods of a card of kind Goods, under key 0; may be empty
};

// A prize that another club has won.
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
  FIELD(int, PropId)  // index of the card with goods that will be turned up next; NumId: of the card with a number
  FIELD(int, NumId)
  FIELD(int, OneDiamond)  // price of a single turn; TenDiamond: of a series
  FIELD(int, TenDiamond)
  Dictionary<FlipJoyCardVo> cardDic;  // by index, 0 to 7
  std::vector<Ref<FlipJoyRankVo>> rankArray;
};

// Requests for the draw with eight cards, of which two are turned up.
class FlipJoyModel : public BaseModel {
 public:
  enum Turns { Single = 1, Series = 10 };
  Ref<FlipJoyInfoVo> info;         // null if the response has no data
  Dictionary<GoodsExVo> awardDic;  // goods of a turn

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
