#pragma once
#include "Model/Readers/Deal.h"

// A rank in the ranking of the flipped cards.
struct FlipRankVo : BaseObject {
  FIELD(int, Type)              // the rank
  FIELD(std::string, TeamName)  // "": nobody holds this rank
  FIELD(int, Score)
  Dictionary<GoodsExVo> propDic;  // prizes of this rank
};

// Requests for the card game: five cards are dealt, the player can exchange some of them, and the hand wins points.
class ActivityFlipModel : public DealModel {
 public:
  FIELD(int, RemainingTime)  // seconds
  FIELD(int, MyRank)
  FIELD(int, MaxRank)
  FIELD(int, MaxScore)
  FIELD(int, Score)  // of the hand, or of the club
  Dictionary<FlipRankVo> rankDic;

  bool flipInfo(int activityId, Call<> done) {
    return post(1510, {{"activityId", activityId}}, &ActivityFlipModel::flipInfoCb, done);
  }
  // Deals once or five times.
  bool flipStart(int activityId, int deals, Call<> done) {
    return post(1511, {{"activityId", activityId}, {"matchType", deals}}, &ActivityFlipModel::readDealt, done);
  }
  // "places" names the cards to be replaced: "2-4".
  bool flipExchange(int activityId, const std::string& places, Call<> done) {
    return post(1512, {{"activityId", activityId}, {"matchType", places}}, &ActivityFlipModel::readDealt, done);
  }
  bool complete(int activityId, Call<> done) {
    return post(1513, {{"activityId", activityId}}, &ActivityFlipModel::completeCb, done);
  }
  bool rankListInfo(int activityId, Call<> done) {
    return post(1514, {{"activityId", activityId}}, &ActivityFlipModel::rankListCb, done);
  }

 private:
  void flipInfoCb(const Json::Value& data);
  void completeCb(const Json::Value& data) { setScore(integer(data, "score")); }
  void rankListCb(const Json::Value& data);
  void readRanks(const Json::Value& places);
};
