#pragma once
#include "Model/Countries/CupCheer/CseuAwardVo.h"
#include "Model/Countries/CupFinals/TeamMatchVo.h"
#include "Model/Countries/TeamMatch/TeamMatchRecords.h"
#include "Net/BaseModel.h"

// The matches of the team league.
class TeamMatchModel : public BaseModel {
  using Self = TeamMatchModel;

 public:
  TeamSeasonVo season;
  Dictionary<TeamGroupVo> groupDic;  // by slotOf()
  Dictionary<TeamMatchVo> matchDic;  // of a match day, by place in the list
  static int slotOf(int group, int rank) { return (group - 1) * 4 + rank; }

  Dictionary<TeamMatchRankVo> rankDic;           // a group's table, by rank
  Dictionary<Dictionary<TeamMatchVo>> levelDic;  // its matches, by round and place in the list
  Dictionary<TeamMatchVo> semiDic;               // a half of the knock-out, by place in the bracket
  Dictionary<TeamMatchVo> finalDic;              // the final is 1
  Dictionary<TeamAwardVo> awardDic;              // by place in the list
  Dictionary<TeamSortVo> sortDic;                // the team's clubs, by place in the list

  TeamsMatchVo teamsMatch;    // the one that was asked for
  FIELD(int, InspireDiamond)  // the price of inspiring one of its single matches

  bool info(Call<> done) { return post(1448, &Self::infoCb, done); }
  bool join(Call<> done) { return post(1449, {}, done); }
  bool xiaozuInfo(int group, Call<> done) { return post(1450, {{"group", group}}, &Self::xiaozuInfoCb, done); }
  bool taotaiInfo(int group, Call<> done) { return post(1451, {{"group", group}}, &Self::taotaiInfoCb, done); }
  bool pageInfo(int matchDay, Call<> done) {
    return post(1452, {{"matchDay", matchDay}}, &Self::pageInfoCb, done, Asking);
  }
  bool award(Call<> done) { return post(1453, &Self::awardCb, done); }
  bool lineupInfo(Call<> done) { return post(1454, &Self::lineupInfoCb, done); }
  // Each a club's uid, or the number of an empty place.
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
