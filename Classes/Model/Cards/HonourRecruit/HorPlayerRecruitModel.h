#pragma once
#include <optional>

#include "Data/Players/CommonHonorJackpot.h"
#include "Net/BaseModel.h"

// The state of one pool of honour players.
struct HorRecruitMainVo : BaseObject {
  FIELD(int, CurProgress)  // value of the lucky bar
  FIELD(int, MaxProgress)
  FIELD(int, DiamondNum)  // DiamondNum, LegendNum, CouponNum: what the club has to pay with
  FIELD(int, LegendNum)
  FIELD(int, CouponNum)
  FIELD(int, Surplus)  // draws left
  FIELD(int, ConsumeOne)
  FIELD(int, ConsumeTen)
  FIELD(int, DesireTip)       // 0: the wishes have not been explained to the user yet
  Ref<GoodsExVo> luckyAward;  // prize for the full bar; may be null
  Dictionary<GoodsExVo> returnAward;
};

// The player of one kind of club whom the draws favour, because the user wished for him.
struct HorRecruitDesireVo : BaseObject {
  enum Kind { OwnClub = 1, World = 2, Neutral = 3 };
  FIELD(int, ClubType)
  FIELD(int, AddPlayerId)  // 0: nobody
};

// Requests for the draws of honour players.
class HorPlayerRecruitModel : public BaseModel {
 public:
  enum Pool { Ordinary = 1, Limited = 2 };
  enum Draw { One = 1, Ten = 2 };

  const Ref<HorRecruitMainVo> mainInfo = make<HorRecruitMainVo>();
  Dictionary<GoodsExVo> goodsDic;             // goods granted with a draw or a claimed prize
  Dictionary<HorRecruitDesireVo> desireDic;   // by kind of club
  Dictionary<HorRecruiPlayerVo> playerArray;  // results of a draw, by index in the response

  bool getMainInfo(int jackpotType, Call<> done) {
    pool_ = jackpotType;
    return post(2205, {{"jackpotType", jackpotType}}, &HorPlayerRecruitModel::onGetMainInfoCb, done);
  }
  bool getTimesPrize(Call<> done) { return post(2206, &HorPlayerRecruitModel::onGetTimesPrizeCb, done); }
  bool getDesireMainInfo(Call<> done) { return post(2207, &HorPlayerRecruitModel::onDesiresCb, done); }
  bool chooseDesire(int clubId, int jackpotId, Call<> done) {
    return post(2208, {{"clubId", clubId}, {"jackpotId", jackpotId}}, &HorPlayerRecruitModel::onDesiresCb, done);
  }
  bool recruitCard(int jackpotType, int drawType, Call<> done) {
    return post(2209, {{"jackpotType", jackpotType}, {"drawType", drawType}}, &HorPlayerRecruitModel::onRecruitCardCb,
                done);
  }

 private:
  void onGetMainInfoCb(const Json::Value& data);
  void onGetTimesPrizeCb(const Json::Value& data);
  void onDesiresCb(const Json::Value& data);
  void onRecruitCardCb(const Json::Value& data);
  void readLuckyBar(const Json::Value& data, const char* length);

  int pool_ = 0;
};
