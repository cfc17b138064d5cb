#pragma once
#include "Data/Records/GoodsVo.h"
#include "Net/BaseModel.h"

// One of the three difficulties.
struct ShootingCardVo : BaseObject {
  FIELD(int, Type)   // difficulty, 1 to 3
  FIELD(int, Count)  // number of free shots left
  FIELD(int, Status)
  FIELD(int, Num)  // price of a shot
};

// Requests for the goalkeeper's challenge. What a shot has won is added to the club before the screen's callback runs.
class ActivityShootingGameModel : public BaseModel {
 public:
  FIELD(int, BingoAwardList)  // id of the award that the shot has won
  FIELD(int, PlayerId)        // id of the goalkeeper
  FIELD(int, Score)           // the luck that shots have brought
  FIELD(int, MaxScore)        // luck at which the bar is full
  FIELD(int, RefreshCost)     // in diamonds
  Dictionary<ShootingCardVo> cards;
  Dictionary<GoodsVo> awardList;  // by id
  Dictionary<GoodsVo> gained;

  bool getShootingState(Call<> done) {
    return post(1086, &ActivityShootingGameModel::onGetShootingStateCallback, done, Asking);
  }
  bool getShootingAwardList(int type, Call<> done) {
    return post(1087, {{"type", type}}, &ActivityShootingGameModel::onGetShootingAwardListCallback, done, Asking);
  }
  bool getShootingResult(int type, Call<> done) {
    return post(1088, {{"type", type}}, &ActivityShootingGameModel::onGetShootingResultCallback, done);
  }
  bool getTenShootingResult(Call<> done) {
    return post(2045, &ActivityShootingGameModel::onGetShootingResultCallback, done);
  }
  bool getRefreshList(Call<> done) {
    return post(1517, &ActivityShootingGameModel::onGetShootingAwardListCallback, done);
  }

 private:
  void onGetShootingStateCallback(const Json::Value& data);
  void onGetShootingAwardListCallback(const Json::Value& data);
  void onGetShootingResultCallback(const Json::Value& data);
};
