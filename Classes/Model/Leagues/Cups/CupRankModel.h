#pragma once
#include "Net/BaseModel.h"

// A player in the ranking of scorers or of assists.
struct CupRankVo : BaseObject {
  FIELD(int, Rank)  // below 1: not ranked
  FIELD(std::string, PlayerName)
  FIELD(std::string, Uid)  // of the player's club
  FIELD(std::string, TeamName)
  FIELD(int, TeamIcon)
  FIELD(int, Jinqiu)  // goals, or assists
};

// One ranking of a season, with the best player of the user's club.
struct CupStatistic {
  enum Type { kScorers = 1, kAssists };
  Dictionary<CupRankVo> rows;  // in the server's order, from 0
  Ref<CupRankVo> own;
};

// The statistics of the leagues and cups; their match types count from 1 to 7.
class CupRankModel : public BaseModel {
 public:
  FIELD(int, MatchType)
  FIELD(int, Fall)
  CupStatistic scorers, assists;
  Dictionary<CupRankVo> history;  // best players of all seasons, in the server's order

  // Match type 0: the server chooses.
  bool getRankList(int matchType, Call<> done) {
    return post(1350, {{"matchType", matchType}}, &CupRankModel::onGetRankListCb, done, Asking);
  }
  bool getHistoryList(int type, int matchType, Call<> done) {
    return post(1351, {{"type", type}, {"matchType", matchType}}, &CupRankModel::onGetHistoryListCb, done, Asking);
  }

 private:
  void onGetRankListCb(const Json::Value& data);
  void onGetHistoryListCb(const Json::Value& data);
};
