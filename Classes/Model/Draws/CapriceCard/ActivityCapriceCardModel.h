#pragma once
#include "Data/Items/CapriciousCardInfo.h"
#include "Net/BaseModel.h"

// A place in the ranking of collections.
struct CapriceCardRankVo : BaseObject {
  FIELD(std::string, Uid)  // "": nobody holds it
  FIELD(int, Icon)
  FIELD(std::string, TeamName)
  FIELD(int, Rank)
  FIELD(int, Collect)
  Dictionary<GoodsExVo> propDic;  // what it wins
};

// What a collection earns.
struct CapriceCardAwardVo : BaseObject {
  static constexpr int kGift = 5;
  FIELD(int, Id)
  FIELD(int, Type)  // kGift: over the bar; any other: in the list
  FIELD(std::string, Desc)
  FIELD(int, Demand)
  FIELD(int, PackageStatus)  // 0 locked, 1 ready, 2 taken
  FIELD(int, Num)            // of "Demand"
  Dictionary<GoodsExVo> propDic;
};

struct ActiveCapriceCardVo : BaseObject {
  FIELD(int, CountDown)  // seconds, of the phase
  FIELD(int, TicketNum)
  FIELD(int, ShowStatus)  // 0: cards can be drawn; else the final ranking is shown
  FIELD(int, TicketOne)   // the prices of one card and of ten
  FIELD(int, TicketTen)
  FIELD(int, DiamondOne)
  FIELD(int, DiamondTen)
  FIELD(int, MyRanking)
  Dictionary<GoodsExVo> propDic;  // what the club's own place has won
  Dictionary<CapriceCardRankVo> rankDic;
};

// The capricious cards: drawn, or combined from card souls, until the deck is complete.
class ActivityCapriceCardModel : public BaseModel {
 public:
  enum Pays { Tickets = 0, Diamonds = 1 };

  FIELD(int, FinishPer)  // how far the collection is
  FIELD(int, TotlePer)   // how far it must be for the last award
  FIELD(int, SoulMun)
  FIELD(int, Ticket)  // that are left after a draw; -1: not told
  FIELD(int, MyRank)
  FIELD(int, ActivityStatus)  // as ShowStatus
  FIELD(int, AwardStatus)     // of a claimed one: 0 ready again, 1 locked, 2 taken
  Ref<ActiveCapriceCardVo> activeVo = make<ActiveCapriceCardVo>();
  Dictionary<CapriceCardRankVo> rankListDic;
  Dictionary<CapriceCardAwardVo> rewardDic;
  Dictionary<GoodsExVo> awardDic;  // of a claim
  IntDictionary cardDic;           // the ids of the cards in the collection
  std::vector<Ref<CapriciousCardMapVo>> drawnCards;
  Ref<GoodsVo> souls;  // that came with the draw, or none

  bool getMainInfo(int activityId, Call<> done) {
    return post(1916, {{"activityId", activityId}}, &ActivityCapriceCardModel::onGetMainInfoCb, done);
  }
  bool getMapInfo(int activityId, Call<> done) {
    return post(1917, {{"activityId", activityId}}, &ActivityCapriceCardModel::onGetMapInfoCb, done);
  }
  // One card or ten.
  bool getChouka(int activityId, int pays, int cards, Call<> done) {
    return post(1918, {{"activityId", activityId}, {"extractType", pays}, {"extractNum", cards}},
                &ActivityCapriceCardModel::onChoukaCb, done);
  }
  bool getCombineCard(int activityId, int cardId, Call<> done) {
    return post(1919, {{"activityId", activityId}, {"cardId", cardId}}, &ActivityCapriceCardModel::combineCardCb, done);
  }
  bool getRewardInfo(int activityId, Call<> done) {
    return post(1920, {{"activityId", activityId}}, &ActivityCapriceCardModel::onGetRewardInfoCb, done);
  }
  bool getLingquAward(int activityId, int awardId, int awardType, Call<> done) {
    return post(1921, {{"activityId", activityId}, {"awardId", awardId}, {"awardType", awardType}},
                &ActivityCapriceCardModel::onGetLignquAwardCb, done);
  }
  bool getRankInfo(int activityId, Call<> done) {
    return post(1922, {{"activityId", activityId}}, &ActivityCapriceCardModel::onGetRankInfoCb, done);
  }

 private:
  void onGetMainInfoCb(const Json::Value& data);
  void onGetMapInfoCb(const Json::Value& data);
  void onChoukaCb(const Json::Value& data);
  void combineCardCb(const Json::Value& data);
  void onGetRewardInfoCb(const Json::Value& data);
  void onGetLignquAwardCb(const Json::Value& data);
  void onGetRankInfoCb(const Json::Value& data);
};
