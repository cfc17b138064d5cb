/*
 * Sends the clan's numbered requests for matches, the player's lineup and formations. A request
 * that names a handler has its answer parsed into the public records here, which the caller reads
 * after its done callback. Requests without a handler, such as cheering or exchanging two members,
 * leave these records as they are. League and championship share methods, and the contest picks
 * the request number.
 */
#pragma once
#include "Model/Clans/Clan/ClanModel.h"
#include "Model/Clans/ClanCompetition/ClanMatchRecords.h"

enum class ClanContest { League, Championship };

// When members move up into a formation automatically.
struct AutoUpCondition {
  // kKinds is a count and not a kind: kinds run from 0 to 3, so a loop that stops below 4 covers
  // them.
  enum Kind { kTeamLevel = 1, kVipLevel = 2, kKinds = 4 };  // 0 and 3 have no level
  int kind = 0, level = 0;
};

// The clan's requests about its league, its championship and the formations that play in them.
class ClanCompetitionModel : public ClanModel {
 public:
  // ---- matches
  enum Cheer { kInspire = 1, kTaunt = 2 };
  FIELD(int, InspireStatus)     // above 0: the player may cheer
  FIELD(long long, InspirePer)  // the highest bonus of a home member, in percent
  std::vector<Ref<ClanMatchListVo>> matchList;
  Ref<ClanMatchMainVo> matchMainVo;
  std::vector<Ref<ClanUserMatchVo>> duels;
  Ref<ClanJinBiaoSaiVo> jinBiaoSaiVo;

  bool clanMatchList(int level, Call<> done) {
    return post(1717, {{"type", level}}, &ClanCompetitionModel::onClanMatchListCb, done, Asking);
  }
  bool clanMatchInfo(ClanContest contest, int matchId, Call<> done) {
    // The two contests differ only in the request number. Both answers go through one handler, so
    // a change to it affects league and championship alike.
    return post(contest == ClanContest::League ? 1718 : 1956, {{"matchId", matchId}},
                &ClanCompetitionModel::onClanMatchInfoCb, done);
  }
  bool clanMatchInspire(ClanContest contest, int matchId, int cheer, Call<> done) {
    return post(contest == ClanContest::League ? 1719 : 1957, {{"matchId", matchId}, {"type", cheer}}, done);
  }
  bool clanJinBiaoSaiInfo(Call<> done) { return post(1955, &ClanCompetitionModel::onClanJinBiaoSaiInfoCb, done); }

  // ---- the player's lineup
  // Fails while the lineup may not be changed.
  bool clanLineupState(Call<> done) { return post(1752, Parameters(), done, Asking); }
  bool clanLineupUpdate(Call<> done) { return post(1724, Parameters(), done); }

  // ---- formations
  Ref<ClanFormationInfoVo> formationInfoVo;
  Dictionary<ClanMatchOrderVo> batterDic;
  AutoUpCondition autoUp;

  bool clanMatchOrderList(int formation, Call<> done) {  // 0: the server chooses
    return post(1727, {{"formation", formation}}, &ClanCompetitionModel::praseFormationData, done, Asking);
  }
  // The answer is read by the handler of clanMatchOrderList, so it must have the same layout. The
  // same holds for clanFormationLevelUp.
  bool clanFormationBaoming(int formation, Call<> done) {
    return post(2006, {{"formation", formation}}, &ClanCompetitionModel::praseFormationData, done);
  }
  bool clanFormationLevelUp(const std::string& uid, Call<> done) {
    return post(2007, {{"oneUid", uid}}, &ClanCompetitionModel::praseFormationData, done);
  }
  // Takes the uids of the two members, not their positions. No handler reads the answer, so
  // formationInfoVo still has the old order afterwards.
  bool clanMatchOrderExchange(const std::string& one, const std::string& two, Call<> done) {
    return post(1728, {{"oneUid", one}, {"twoUid", two}}, done);
  }
  bool clanBatterListInfo(int formation, Call<> done) {
    return post(1983, {{"formation", formation}}, &ClanCompetitionModel::onClanBatterListInfoCb, done, Asking);
  }
  bool clanBatterPLayers(int formation, const std::vector<std::string>& uids, Call<> done);
  // Sends the condition passed in, not the autoUp member, which stays unchanged. For example, kind
  // kTeamLevel with level 30 goes out as joinType 1 and joinLevel 30.
  bool clanAutoUp(int formation, AutoUpCondition condition, Call<> done) {
    return post(2163, {{"formation", formation}, {"joinType", condition.kind}, {"joinLevel", condition.level}}, done);
  }

 private:
  void onClanMatchListCb(const Json::Value& data);
  void onClanMatchInfoCb(const Json::Value& data);
  void onClanJinBiaoSaiInfoCb(const Json::Value& data);
  void praseFormationData(const Json::Value& data);
  void onClanBatterListInfoCb(const Json::Value& data);
};
