#pragma once
#include <optional>

#include "Net/BaseModel.h"

// A die of a throw, with what it has won.
struct TreasureAwardVo : BaseObject {
  FIELD(int, Number)
  Dictionary<GoodsExVo> propListDic;
};

// What another club has won: three parts of a sentence.
struct TreasureAfficheVo : BaseObject {
  FIELD(std::string, TeamName)
  FIELD(std::string, Desc)
  FIELD(std::string, PropDesc)
};

// The treasure map: dice lead round a board of twenty squares with goods.
class TreasureModel : public BaseModel {
 public:
  enum Phase { Throwing = 1 };  // else only the result is shown
  FIELD(int, RemainingTime)     // seconds
  FIELD(int, ActivityStatus)    // Phase
  FIELD(int, CSProp)            // the two bonuses, so many throws long
  FIELD(int, FSProp)
  FIELD(int, Score)       // for the activity's shop
  FIELD(int, FreeCount)   // free throws
  FIELD(int, OneDiamond)  // the prices of one throw and of ten
  FIELD(int, TenDiamond)
  FIELD(int, MyCount)  // the square on which the figure stands, 1 to 20
  FIELD(int, AwardCount)
  FIELD(int, ActivityHuntStatus)             // the red dot
  std::optional<int> diamondsLeft;           // after a throw, with what it has won
  Dictionary<GoodsExVo> awardListDic;        // what lies on the squares, from 1
  Dictionary<TreasureAwardVo> diceDic;       // of a throw: 0, 1, 2 ...
  Dictionary<TreasureAfficheVo> newListDic;  // notices: 0, 1, 2 ...

  bool getTreasureMainInfo(int activityId, Call<> done) {
    return post(1678, {{"activityId", activityId}}, &TreasureModel::onGetTreasureMainInfoCb, done);
  }
  bool getTreasureDice(int activityId, int count, Call<> done) {
    return post(1679, {{"activityId", activityId}, {"count", count}}, &TreasureModel::onGetTreasureDiceCb, done);
  }
  bool getTreasureAffiche(int activityId, Call<> done) {
    return post(1680, {{"activityId", activityId}}, &TreasureModel::onGetTreasureAfficheCb, done, Quiet);
  }

 private:
  void onGetTreasureMainInfoCb(const Json::Value& data);
  void onGetTreasureDiceCb(const Json::Value& data);
  void onGetTreasureAfficheCb(const Json::Value& data);
};
