#pragma once
#include "Model/Clans/Clan/ClanModel.h"
#include "Model/Clans/ClanMelee/MeleeRecords.h"
#include "Model/Matches/Show/MatchModel.h"

// The clan's requests about the melee: its home screen and its ranking.
class ClanMeleeModel : public ClanModel {
 public:
  Ref<PromoteMeleeAmbInfoVo> promoteMeleeVo;

  bool clanPromoteMeleeMianInfo(Call<> done) { return post(2032, &ClanMeleeModel::onClanPromoteMeleeMianInfoCb, done); }
  bool clanPromoteMeleeRank(Call<> done) { return post(2033, &ClanMeleeModel::onClanRankInfoCb, done); }

 private:
  void onClanPromoteMeleeMianInfoCb(const Json::Value& data);
};

// The requests of the melee's map.
class PromoteMeleeModel : public BaseModel {
 public:
  Ref<PromoteMeleeMainVo> mainVo;
  FIELD(int, StopScore)  // the melee ends when a clan reaches this score
  Dictionary<PromoteMeleeAccInfoVo> clans;
  Dictionary<PromoteMeleeTgMemberVo> members;

  bool getMainInfo(int accountType, Call<> done) {
    return post(2026, {{"accountType", accountType}}, &PromoteMeleeModel::onGetMianInfoCb, done, Asking);
  }
  bool pollMainInfo(Call<> done) {
    return post(2026, {{"accountType", 0}}, &PromoteMeleeModel::onGetMianInfoCb, done, Quiet);
  }
  bool getTeamInfo(int businessId, Call<> done) {
    return post(2029, {{"businessId", businessId}}, &PromoteMeleeModel::onGetTeamInfoCb, done);
  }
  bool getGiveup(int businessId, Call<> done) {
    return post(2030, {{"businessId", businessId}}, &PromoteMeleeModel::onGetMianInfoCb, done);
  }
  // Buys one more challenge.
  bool getBuyCount(Call<> done) { return post(2031, &PromoteMeleeModel::onBuyCountCb, done); }
  bool getTGTeamInfo(int corpsId, Call<> done) {
    return post(2165, {{"corpsId", corpsId}}, &PromoteMeleeModel::onTGTeamInfoCb, done);
  }

 private:
  void onGetMianInfoCb(const Json::Value& data);
  void onGetTeamInfoCb(const Json::Value& data);
  void onBuyCountCb(const Json::Value& data);
  void onTGTeamInfoCb(const Json::Value& data);
};

// The attack on a point.
class MatchesPromoteMeleeModel : public MatchModel {
 public:
  enum Attack { kChallenge = 1, kLeadersChallenge = 2 };
  FIELD(int, MatchStatus)  // 0: the attack was decided without a match
  FIELD(int, Score)
  FIELD(int, WinStatus)            // 1: the point is taken
  Ref<PromoteMeleeMainVo> mainVo;  // null if the response has no map

  bool match(int businessId, int attack, const std::string& holderUid, int holderClan, Call<> done) {
    return post(2027, {{"businessId", businessId}, {"type", attack}, {"curUid", holderUid}, {"curCorpsId", holderClan}},
                &MatchesPromoteMeleeModel::onMatchCb, done);
  }

 private:
  void onMatchCb(const Json::Value& data);
};
