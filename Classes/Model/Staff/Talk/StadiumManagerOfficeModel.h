#pragma once
#include "Net/BaseModel.h"

// A player's condition after a talk with several players.
struct PlayerStatusVo : BaseObject {
  FIELD(long long, Id)
  FIELD(int, Status)
};

// Requests for the manager's pep talks. "Count" is the number of free talks with one player that were held today.
// "Diamond" is the price of a talk with the whole squad after enter(), but the club's total of diamonds after a talk
// with several players.
class StadiumManagerOfficeModel : public BaseModel {
  using Self = StadiumManagerOfficeModel;

 public:
  FIELD(int, SumCount)  // number of free talks a day
  FIELD(int, ActivityCount)
  FIELD(int, PositionDiamond)  // price of a talk with one line of the team
  FIELD(int, TalkType)
  FIELD(int, BuyDiamond)       // price of the next paid talk with one player
  FIELD(int, DiamondMaxCount)  // number of paid talks a day
  FIELD(int, DiamondCount)     // number of paid talks held today
  FIELD(int, RechargeStatus)   // 1: a first payment of real money brings more talks
  FIELD(int, VipStatus)        // 1: a higher VIP level brings more talks
  FIELD(int, PlayerStatus)
  Dictionary<PlayerStatusVo> playerStatusDic;  // by the card's id

  bool enter(Call<> done) { return post(1183, &Self::onEnterCb, done); }
  bool talkOne(long long playerId, int wordsId, Call<> done) {
    return post(1184, {{"playerId", playerId}, {"wordsId", wordsId}}, &Self::onTalkOneCb, done);
  }
  bool talkAll(Call<> done) { return post(1185, &Self::onTalkSeveralCb, done); }
  bool talkPos(int type, Call<> done) { return post(1749, {{"type", type}}, &Self::onTalkSeveralCb, done); }
  bool playerTalkStatus(long long playerId, Call<> done) {
    return post(1815, {{"playerId", playerId}}, &Self::onplayerTalkStatusCb, done, Asking);
  }

 private:
  void onEnterCb(const Json::Value& data);
  void onTalkOneCb(const Json::Value& data);
  void onTalkSeveralCb(const Json::Value& data);
  void onplayerTalkStatusCb(const Json::Value& data) { setTalkType(integer(data, "type")); }
};
