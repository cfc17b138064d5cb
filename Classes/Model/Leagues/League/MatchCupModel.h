#pragma once
#include "Model/Leagues/Competition/CompetitionRecords.h"
#include "Net/BaseModel.h"

// The club's season in the league and the three cups. A cup's level is its round. Its status is -1 while the cup is
// closed.
struct SeasonVo : BaseObject {
  enum Competition { kLeague = 1, kAssociationCup, kChampionsCup, kAllianceCup };

  FIELD(int, Fall)  // 0: between seasons
  FIELD(int, Day)
  FIELD(int, InitStatus)
  FIELD(int, LeagueLevel)  // 0: not in the league, 5: the amateur league
  FIELD(int, LeagueGroup)
  FIELD(int, LeagueRank)
  FIELD(int, FaCupLevel)
  FIELD(int, FaCupGroup)
  FIELD(int, FaCupStatus)
  FIELD(int, ChampionCupLevel)
  FIELD(int, ChampionCupGroup)
  FIELD(int, ChampionCupFinGroup)  // the club's half of the knock-out
  FIELD(int, ChampionCupStatus)
  FIELD(int, LmCupLevel)
  FIELD(int, LmCupGroup)
  FIELD(int, LmCupStatus)
  FIELD(int, RankStatus)                    // 1: the cup ranking has changed
  Dictionary<MatchCupZuxieVo> cupMatchDic;  // today's fixtures, by competition
};

// The winners of past seasons, in the server's order.
struct CupHistory {
  Dictionary<HistoryRankVo> leagueHistory, zuxieHistory, championHistory;
};

// The requests of the cup hub.
class MatchCupModel : public BaseModel {
 public:
  static constexpr int kSettling = 4143;  // response code: the results of the season are being counted

  SeasonVo season;
  CupHistory history;

  bool getMatchList(Call<> done) { return post(1195, &MatchCupModel::onGetMatchListCb, done); }
  bool getMatchHistoryList(Call<> done) { return post(1133, &MatchCupModel::onGetMatchHistoryListCb, done, Asking); }

 private:
  void onGetMatchListCb(const Json::Value& data);
  MatchCupZuxieVo* readFixture(const Json::Value& data, const char* name, SeasonVo::Competition key);
  void onGetMatchHistoryListCb(const Json::Value& data);
};
