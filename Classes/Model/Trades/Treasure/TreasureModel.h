#pragma once
#include <optional>

#include "Net/BaseModel.h"

// A die of a throw, with the goods that it has won.
struct TreasureAwardVo : BaseObject {
  FIELD(int, Number)
  Dictionary<GoodsExVo> propListDic;
};

// A notice about goods that another club has won: the three parts of a sentence.
struct TreasureAfficheVo : BaseObject {
  FIELD(std::string, TeamName)
  FIELD(std::string, Desc)
  FIELD(std::string, PropDesc)
};

// Requests for the treasure map, where dice move a figure round a board of twenty squares with goods.
class TreasureModel : public BaseModel {
 public:
  enum Phase { Throwing = 1 };  // with any other value only the result is shown
  FIELD(int, RemainingTime)     // seconds
  FIELD(int, ActivityStatus)    // a value of Phase
  FIELD(int, CSProp)            // number of throws with the first bonus; FSProp: with the second
  FIELD(int, FSProp)
  FIELD(int, Score)       // points for the activity's shop
  FIELD(int, FreeCount)   // number of free throws
  FIELD(int, OneDiamond)  // price of one throw; TenDiamond: of ten
  FIELD(int, TenDiamond)
  FIELD(int, MyCount)  // number of the figure's square, 1 to 20
  FIELD(int, AwardCount)
  FIELD(int, ActivityHuntStatus)             // state of the red dot
  std::optional<int> diamondsLeft;           // the club's diamonds after a throw, including what was won
  Dictionary<GoodsExVo> awardListDic;        // goods on the squares, by the square's number
  Dictionary<TreasureAwardVo> diceDic;       // dice of a throw, by index
  Dictionary<TreasureAfficheVo> newListDic;  // notices by index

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
