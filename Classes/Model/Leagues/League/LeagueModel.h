#pragma once
#include "Model/Leagues/Competition/CompetitionRecords.h"
#include "Net/BaseModel.h"

// The club's place in the league, and the fixtures and the table of any group.
class LeagueModel : public BaseModel {
 public:
  FIELD(int, LeagueStatus)  // 1: the club still has to qualify, 2: it plays in the league
  FIELD(int, LeagueLevel)
  FIELD(int, LeagueGroup)
  FIELD(int, LeagueWeek)
  FIELD(int, LeagueFall)  // the season
  FIELD(int, LeagueRank)
  FIELD(int, MaxGroup)                         // number of groups in the requested level
  Dictionary<LeagueSchedulerVo> schedulerDic;  // by week
  Dictionary<LeagueRankVo> rankDic;            // by rank

  bool getLeagueInfo(Call<> done) { return post(1101, &LeagueModel::onGetLeagueInfoCb, done); }
  bool getLeagueScheduler(int level, int group, Call<> done) {
    return post(1102, {{"leagueLevel", level}, {"leagueGroup", group}}, &LeagueModel::onGetLeagueSchedulerCb, done);
  }
  bool getLeagueRank(int level, int group, Call<> done) {
    return post(1103, {{"leagueLevel", level}, {"leagueGroup", group}}, &LeagueModel::onGetLeagueRankCb, done);
  }

 private:
  void onGetLeagueInfoCb(const Json::Value& data);
  void onGetLeagueSchedulerCb(const Json::Value& data);
  void onGetLeagueRankCb(const Json::Value& data);
};
