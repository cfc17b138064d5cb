#pragma once
#include "Model/Countries/CupCheer/CseuAwardVo.h"
#include "Model/Countries/CupFinals/TeamMatchVo.h"
#include "Model/Countries/TeamMatch/TeamMatchRecords.h"
#include "Net/BaseModel.h"

// Requests for the matches of the team league.
class TeamMatchModel : public BaseModel {
  using Self = TeamMatchModel;

 public:
  TeamSeasonVo season;
  Dictionary<TeamGroupVo> groupDic;  // by slotOf(group, rank)
  Dictionary<TeamMatchVo> matchDic;  // the matches of a match day, by index
  static int slotOf(int group, int rank) { return (group - 1) * 4 + rank; }

  Dictionary<TeamMatchRankVo> rankDic;           // table of a group, by rank
  Dictionary<Dictionary<TeamMatchVo>> levelDic;  // matches of a group, by round and then by index
  Dictionary<TeamMatchVo> semiDic;               // one half of the knock-out, by position in the bracket
  Dictionary<TeamMatchVo> finalDic;              // by position in the bracket; 1 is the final
  Dictionary<TeamAwardVo> awardDic;              // by index
  Dictionary<TeamSortVo> sortDic;                // the clubs of the player's team, by index

  TeamsMatchVo teamsMatch;    // result of view()
  FIELD(int, InspireDiamond)  // price of inspiring one of the single matches

  bool info(Call<> done) { return post(1448, &Self::infoCb, done); }
  bool join(Call<> done) { return post(1449, {}, done); }
  bool xiaozuInfo(int group, Call<> done) { return post(1450, {{"group", group}}, &Self::xiaozuInfoCb, done); }
  bool taotaiInfo(int group, Call<> done) { return post(1451, {{"group", group}}, &Self::taotaiInfoCb, done); }
  bool pageInfo(int matchDay, Call<> done) {
    return post(1452, {{"matchDay", matchDay}}, &Self::pageInfoCb, done, Asking);
  }
  bool award(Call<> done) { return post(1453, &Self::awardCb, done); }
  bool lineupInfo(Call<> done) { return post(1454, &Self::lineupInfoCb, done); }
  // Exchanges two clubs in the order of the team. Each text is a club's uid, or the number of an empty position.
  bool lineupExchange(const std::string& teamUid1, const std::string& teamUid2, Call<> done) {
    return post(1455, {{"teamUid1", teamUid1}, {"teamUid2", teamUid2}}, done);
  }
  bool view(int matchId, Call<> done) { return post(1456, {{"matchId", matchId}}, &Self::viewCb, done); }
  bool inspire(int matchId, int type, Call<> done) { return post(1457, {{"matchId", matchId}, {"type", type}}, done); }

 private:
  void infoCb(const Json::Value& data);
  void pageInfoCb(const Json::Value& data);
  void xiaozuInfoCb(const Json::Value& data);
  void taotaiInfoCb(const Json::Value& data);
  void awardCb(const Json::Value& data);
  void lineupInfoCb(const Json::Value& data);
  void viewCb(const Json::Value& data);
};
