#pragma once
#include "Model/Home/Growth/GuideModel.h"
#include "Model/Readers/Deal.h"

// The first club of a ranking by medals, with its prize.
struct RioRankVo : BaseObject {
  // Values of Type. Those from 1 to kRankings are the rankings.
  static constexpr int kOwn = 100, kSecondAward = 101, kRankings = 10;
  FIELD(int, Type)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(std::string, TeamName)  // with a mark of the club's server
  FIELD(int, Jin)               // gold medals; Yin: silver, Tong: bronze
  FIELD(int, Yin)
  FIELD(int, Tong)
  FIELD(int, MatchType)
  Dictionary<GoodsExVo> propDic;
};

// A rank in a ranking by medals.
struct RioInfoVo : BaseObject {
  FIELD(int, Rank)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(std::string, TeamName)  // with a mark of the club's server
  FIELD(int, Jin)
  FIELD(int, Yin)
  FIELD(int, Tong)
};

// The club's own medals of one type.
struct RioUserVo : BaseObject {
  FIELD(int, Type)
  FIELD(int, Jin)
  FIELD(int, Yin)
  FIELD(int, Tong)
};

// Requests for the Rio games: tasks, a game of five cards that wins medals, and the rankings by medals.
class RioModel : public DealModel {
 public:
  FIELD(int, Rank)     // below 1: not ranked
  FIELD(int, MaxRank)  // number of ranks in the ranking
  FIELD(int, Jin)      // gold medals of the club, or of the hand; Yin: silver, Tong: bronze
  FIELD(int, Yin)
  FIELD(int, Tong)
  FIELD(int, Score)  // score of the hand
  Dictionary<GuideTaskVo> taskDic;
  Dictionary<GoodsExVo> awardDic;
  Dictionary<RioRankVo> rankDic;  // by type
  Dictionary<RioInfoVo> infoDic;  // by rank
  Dictionary<RioUserVo> userDic;  // by type

  bool taskInfo(Call<> done) { return post(1465, &RioModel::taskListCb, done); }
  bool award(int id, Call<> done) { return post(1466, {{"id", id}}, &RioModel::awardCb, done); }

  bool pokerInfo(int activityId, Call<> done) {
    return post(1469, {{"activityId", activityId}}, &RioModel::pokerInfoCb, done);
  }
  // Deals once or five times.
  bool pokerStart(int activityId, int deals, Call<> done) {
    return post(1470, {{"activityId", activityId}, {"matchType", deals}}, &RioModel::readDealt, done);
  }
  // "places" names the cards to be replaced: "2-4".
  bool pokerExchange(int activityId, const std::string& places, Call<> done) {
    return post(1471, {{"activityId", activityId}, {"matchType", places}}, &RioModel::readDealt, done);
  }
  bool complete(int activityId, Call<> done) {
    return post(1472, {{"activityId", activityId}}, &RioModel::completeCb, done);
  }
  bool rankListInfo(int activityId, Call<> done) {
    return post(1473, {{"activityId", activityId}}, &RioModel::rankListCb, done);
  }
  bool rankInfo(int activityId, int type, Call<> done) {
    return post(1474, {{"activityId", activityId}, {"type", type}}, &RioModel::rankInfoCb, done, Asking);
  }

 private:
  void taskListCb(const Json::Value& data);
  void awardCb(const Json::Value& data);
  void pokerInfoCb(const Json::Value& data);
  void completeCb(const Json::Value& data);
  void rankListCb(const Json::Value& data);
  void rankInfoCb(const Json::Value& data);
  void readRanks(const Json::Value& data);
};
