#pragma once
#include "Data/Items/CapriciousCardInfo.h"
#include "Net/BaseModel.h"

// A rank in the ranking of collections.
struct CapriceCardRankVo : BaseObject {
  FIELD(std::string, Uid)  // "": nobody holds this rank
  FIELD(int, Icon)
  FIELD(std::string, TeamName)
  FIELD(int, Rank)
  FIELD(int, Collect)
  Dictionary<GoodsExVo> propDic;  // prizes of this rank
};

// An award for collecting cards.
struct CapriceCardAwardVo : BaseObject {
  static constexpr int kGift = 5;
  FIELD(int, Id)
  FIELD(int, Type)  // kGift: shown over the bar; any other: in the list
  FIELD(std::string, Desc)
  FIELD(int, Demand)
  FIELD(int, PackageStatus)  // 0: locked, 1: can be claimed, 2: claimed
  FIELD(int, Num)            // progress towards Demand
  Dictionary<GoodsExVo> propDic;
};

struct ActiveCapriceCardVo : BaseObject {
  FIELD(int, CountDown)  // seconds left of the phase
  FIELD(int, TicketNum)
  FIELD(int, ShowStatus)  // 0: cards can be drawn; otherwise the final ranking is shown
  // The next four fields are the prices of one card and of ten cards, first in tickets, then in diamonds.
  FIELD(int, TicketOne)
  FIELD(int, TicketTen)
  FIELD(int, DiamondOne)
  FIELD(int, DiamondTen)
  FIELD(int, MyRanking)
  Dictionary<GoodsExVo> propDic;  // prizes of the club's own rank
  Dictionary<CapriceCardRankVo> rankDic;
};

// Requests for the activity with the capricious cards. They are drawn, or combined from card souls, until the deck is
// complete.
class ActivityCapriceCardModel : public BaseModel {
 public:
  enum Pays { Tickets = 0, Diamonds = 1 };

  FIELD(int, FinishPer)  // progress of the collection
  FIELD(int, TotlePer)   // progress that the last award needs
  FIELD(int, SoulMun)
  FIELD(int, Ticket)  // tickets left after a draw; -1: the response has no number
  FIELD(int, MyRank)
  FIELD(int, ActivityStatus)  // same values as ShowStatus
  FIELD(int, AwardStatus)     // of the claimed award; 0: can be claimed again, 1: locked, 2: claimed
  Ref<ActiveCapriceCardVo> activeVo = make<ActiveCapriceCardVo>();
  Dictionary<CapriceCardRankVo> rankListDic;
  Dictionary<CapriceCardAwardVo> rewardDic;
  Dictionary<GoodsExVo> awardDic;  // goods of a claim
  IntDictionary cardDic;           // the ids of the cards in the collection
  std::vector<Ref<CapriciousCardMapVo>> drawnCards;
  Ref<GoodsVo> souls;  // card souls that came with the draw; null: none

  bool getMainInfo(int activityId, Call<> done) {
    return post(1916, {{"activityId", activityId}}, &ActivityCapriceCardModel::onGetMainInfoCb, done);
  }
  bool getMapInfo(int activityId, Call<> done) {
    return post(1917, {{"activityId", activityId}}, &ActivityCapriceCardModel::onGetMapInfoCb, done);
  }
  // Draws one card or ten.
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
