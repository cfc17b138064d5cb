#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Net/BaseModel.h"

// A cell of the picture. The id of the piece that fits is the cell's "position".
struct WorldPuzzleInfoVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, position)
  FIELD(int, isColor)  // 1: the cell is filled
};

// The number of pieces with one id that the club has.
struct WorldPuzzleItemVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Num)
};

// A friend's offer to exchange pieces.
struct WorldPuzzleExchangeItemVo : BaseObject {
  FIELD(int, MsgId)
  FIELD(int, PlayerImg)
  FIELD(std::string, PlayerName)
  FIELD(int, UseId)   // the piece that the friend gives
  FIELD(int, WantId)  // the piece that the friend wants
};

class WorldPuzzleModel : public BaseModel {
  using Self = WorldPuzzleModel;

 public:
  static constexpr int kNoOffer = 1;       // an InfoStatus, and the PublishStatus that allows a new offer
  static constexpr int kOfferGone = 9422;  // code of a response: a friend has accepted the offer meanwhile

  FIELD(int, InfoStatus)
  // The next two fields are 1 if the gift is ready.
  FIELD(int, DayPackageStatus)
  FIELD(int, ZhuliPackageStatus)
  FIELD(int, CountDown)  // seconds left
  FIELD(int, PublishStatus)
  FIELD(int, PublishId)     // the club's own offer, like the fields below
  FIELD(int, ChangeStatus)  // 1: a friend has accepted the offer
  FIELD(int, GiveCardId)
  FIELD(int, GetCardId)
  FIELD(std::string, FriendName)

  Dictionary<WorldPuzzleInfoVo> infoDic;  // by index, like the dictionaries below
  Dictionary<WorldPuzzleItemVo> itemDic;
  Dictionary<WorldPuzzleExchangeItemVo> exchangeDic;
  Dictionary<GoodsExVo> awardDic;
  Dictionary<GoodsExVo> zhuliPackageDic;  // gift for the complete picture

  bool getMainInfo(Call<> done) { return post(1845, &Self::onGetMainInfoCb, done); }
  bool getExchangeListInfo(Call<> done) { return post(1846, &Self::onGetExchangeListInfoCb, done); }
  bool exchangeCard(int publishID, Call<> done) { return post(1847, {{"publishID", publishID}}, done); }
  bool sendPuzzleExInfo(int giveDebrisID, int getDebrisID, Call<> done) {
    return post(1848, {{"giveDebrisID", giveDebrisID}, {"getDebrisID", getDebrisID}}, done);
  }
  bool getHuishouInfo(Call<> done) { return post(1849, &Self::onGetHuishouInfoCb, done); }
  // Takes back the club's offer, or collects the piece that a friend has given for it.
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
