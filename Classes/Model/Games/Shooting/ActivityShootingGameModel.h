#pragma once
#include "Data/Records/GoodsVo.h"
#include "Net/BaseModel.h"

// One of the three difficulties.
struct ShootingCardVo : BaseObject {
  FIELD(int, Type)   // 1 to 3
  FIELD(int, Count)  // shots left that cost nothing
  FIELD(int, Status)
  FIELD(int, Num)  // price of a shot
};

// The challenge of the goalkeeper. What a shot has won is in the club when the screen is called back.
class ActivityShootingGameModel : public BaseModel {
 public:
  FIELD(int, BingoAwardList)  // id of the award that the shot has won
  FIELD(int, PlayerId)        // of the goalkeeper
  FIELD(int, Score)           // luck
  FIELD(int, MaxScore)        // luck that is full
  FIELD(int, RefreshCost)     // diamonds
  Dictionary<ShootingCardVo> cards;
  Dictionary<GoodsVo> awardList;  // by id
  Dictionary<GoodsVo> gained;

  bool getShootingState(Call<> done) {
    return post(1086, &ActivityShootingGameModel::onGetShootingStateCallback, done, Asking);
  }
  bool getShootingAwardList(int type, Call<> done) {
    return post(1087, {{"type", type}}, &ActivityShootingGameModel::onGetShootingAwardListCallback, done);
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
