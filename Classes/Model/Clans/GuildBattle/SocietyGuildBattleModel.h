#pragma once
#include "Model/Clans/GuildBattle/GuildBattleRecords.h"
#include "Net/BaseModel.h"

// The knock-out competition between the societies.
class SocietyGuildBattleModel : public BaseModel {
 public:
  enum Award { kForAll = 1, kForJoining = 2 };
  using Ties = Dictionary<SocietyGuildBattleVo>;        // by place, from 1
  using Tiers = Dictionary<SocietyGuildBattleAwardVo>;  // by level

  // ---- the competition
  FIELD(int, Type)  // phase; 0: not open
  FIELD(std::string, ClubName)
  FIELD(int, ClubIcon)
  FIELD(int, WinNum)  // titles in a row
  // The next two fields: status of the awards. 0 none, 1 ready, 2 taken.
  FIELD(int, AllStatus)
  FIELD(int, JoinStatus)

  // ---- the bracket
  FIELD(int, MatchStatus)  // the round, 1 to 4
  std::vector<std::string> seedArr;
  Ties eightDic, fourDic, sfDic, fDic;

  // ---- a tie
  FIELD(int, HomeIcon)
  FIELD(std::string, HomeName)
  FIELD(int, HomeScore)
  FIELD(int, HomeNum)  // supporters
  FIELD(int, VisitingIcon)
  FIELD(std::string, VisitingName)
  FIELD(int, VisitingScore)
  FIELD(int, VisitingNum)
  Dictionary<SocietyGuildBattleUserVo> userDic;  // by game

  FIELD(int, Con)
  Dictionary<SocietyGuildBattleLineupVo> lineupDic;  // by slot
  Dictionary<GoodsExVo> awardDic;
  Tiers allAwardDic, joinAwardDic;

  bool info(Call<> done) { return post(1277, &SocietyGuildBattleModel::onInfoCb, done); }
  bool matchList(Call<> done) { return post(1278, &SocietyGuildBattleModel::onMatchListCb, done); }
  bool matchUserList(int matchId, Call<> done) {
    return post(1279, {{"matchId", matchId}}, &SocietyGuildBattleModel::onMatchUserListCb, done, Asking);
  }
  bool lineupInfo(Call<> done) { return post(1280, &SocietyGuildBattleModel::onLineupInfoCb, done); }
  bool getMatchAwardList(Call<> done) { return post(1284, &SocietyGuildBattleModel::onMatchAwardListCb, done); }
  bool getAward(int type, Call<> done) {
    return post(1285, {{"type", type}}, &SocietyGuildBattleModel::onGetAwardCb, done);
  }
  bool top(int side, int matchId, Call<> done) {  // supports one side of a tie
    return post(1286, {{"type", side}, {"matchId", matchId}}, &SocietyGuildBattleModel::onTopCb, done);
  }

 private:
  void onInfoCb(const Json::Value& data);
  void onMatchListCb(const Json::Value& data);
  void onMatchUserListCb(const Json::Value& data);
  void onLineupInfoCb(const Json::Value& data);
  void onMatchAwardListCb(const Json::Value& data);
  void onGetAwardCb(const Json::Value& data) { parseCommonAward(list(data, "awardList"), awardDic); }
  void onTopCb(const Json::Value& data) { setCon(integer(data, "con")); }
};
