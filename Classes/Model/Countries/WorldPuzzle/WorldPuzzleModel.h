#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Net/BaseModel.h"

// A cell of the board. The piece that fills it has the number of its place.
struct WorldPuzzleInfoVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, position)
  FIELD(int, isColor)  // 1: filled
};

// What the club has of a piece.
struct WorldPuzzleItemVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Num)
};

// A friend's offer.
struct WorldPuzzleExchangeItemVo : BaseObject {
  FIELD(int, MsgId)
  FIELD(int, PlayerImg)
  FIELD(std::string, PlayerName)
  FIELD(int, UseId)   // the piece that he gives
  FIELD(int, WantId)  // and the one that he wants
};

class WorldPuzzleModel : public BaseModel {
  using Self = WorldPuzzleModel;

 public:
  static constexpr int kNoOffer = 1;       // an InfoStatus, and the PublishStatus with which one may be made
  static constexpr int kOfferGone = 9422;  // a code: a friend has taken it meanwhile

  FIELD(int, InfoStatus)
  FIELD(int, DayPackageStatus)  // these two: 1 is ready
  FIELD(int, ZhuliPackageStatus)
  FIELD(int, CountDown)  // seconds
  FIELD(int, PublishStatus)
  FIELD(int, PublishId)     // these: the club's own offer
  FIELD(int, ChangeStatus)  // 1: a friend has taken it
  FIELD(int, GiveCardId)
  FIELD(int, GetCardId)
  FIELD(std::string, FriendName)

  Dictionary<WorldPuzzleInfoVo> infoDic;  // all by place in their lists
  Dictionary<WorldPuzzleItemVo> itemDic;
  Dictionary<WorldPuzzleExchangeItemVo> exchangeDic;
  Dictionary<GoodsExVo> awardDic;
  Dictionary<GoodsExVo> zhuliPackageDic;  // what the picture brings

  bool getMainInfo(Call<> done) { return post(1845, &Self::onGetMainInfoCb, done); }
  bool getExchangeListInfo(Call<> done) { return post(1846, &Self::onGetExchangeListInfoCb, done); }
  bool exchangeCard(int publishID, Call<> done) { return post(1847, {{"publishID", publishID}}, done); }
  bool sendPuzzleExInfo(int giveDebrisID, int getDebrisID, Call<> done) {
    return post(1848, {{"giveDebrisID", giveDebrisID}, {"getDebrisID", getDebrisID}}, done);
  }
  bool getHuishouInfo(Call<> done) { return post(1849, &Self::onGetHuishouInfoCb, done); }
  // Takes the offer back, or what a friend has given for it.
  bool deleteExInfo(int publishId, int changeStatus, Call<> done) {
    return post(1850, {{"publishId", publishId}, {"changeStatus", changeStatus}}, done);
  }
  bool getDailyGiftInfo(Call<> done) { return post(1851, &Self::onGetDailyGiftInfoCb, done); }
  bool getZhuliGiftInfo(Call<> done) { return post(1852, &Self::onGetDailyGiftInfoCb, done); }
  bool sendIsColored(int clickDebrisID, Call<> done) { return post(1853, {{"clickDebrisID", clickDebrisID}}, done); }

 private:
  void onGetMainInfoCb(const Json::Value& data);
  void onGetExchangeListInfoCb(const Json::Value& data);
  void onGetHuishouInfoCb(const Json::Value& data);
  void onGetDailyGiftInfoCb(const Json::Value& data) { parseCommonAward(member(data, "awardList"), awardDic); }
};
