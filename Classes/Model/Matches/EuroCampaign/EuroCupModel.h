#pragma once
#include <map>
#include <set>

#include "Net/BaseModel.h"

// A match of the euro campaign. The user's country is always the attacking side.
struct EuroCupPveVo : BaseObject {
  enum Status { Played = 0, Next = 1, Later = 2 };

  FIELD(int, Param)  // 1 to 3: group; 4 and 5: knock-out; 6: semi-final; 7: final
  FIELD(std::string, AtkName)
  FIELD(int, AtkIcon)
  FIELD(int, AtkScore)
  FIELD(std::string, DefName)
  FIELD(int, DefIcon)
  FIELD(int, DefScore)
  FIELD(int, MatchStatus)

  int lead() const { return (getAtkScore() > getDefScore()) - (getAtkScore() < getDefScore()); }
};
using EuroCupMatches = Dictionary<EuroCupPveVo>;  // by Param

// The requests of the euro campaign, except its matches.
class EuroCupModel : public BaseModel {
  using Self = EuroCupModel;

 public:
  FIELD(int, UserType)     // the highest difficulty that is open
  FIELD(int, MatchStatus)  // 1: a campaign is running
  FIELD(int, MatchCount)   // number of campaigns that can still be started
  FIELD(int, MaxCount)
  FIELD(int, ResetCount)  // number of resets that can still be bought
  FIELD(int, ResetDiamond)
  FIELD(int, SaodangDiamond)
  FIELD(int, ActivityCount)  // above 0: an event is running

  std::map<int, std::map<int, Dictionary<GoodsExVo>>> awardDic;  // by difficulty, then by final rank
  std::map<int, EuroCupMatches> historyDic;                      // matches of the last campaign, by difficulty
  std::map<int, int> sloganDic;                                  // best result, by place (from 1) in "awardList"
  EuroCupMatches matchDic;                                       // matches of the running campaign
  std::set<int> winCountryDic;
  Dictionary<GoodsExVo> saodangAwards;

  bool info(Call<> done) { return post(1255, &Self::onInfoCb, done, Asking); }
  bool team(int type, Call<> done) { return post(1256, {{"type", type}}, &Self::onTeamCb, done); }
  bool start(int countryId, Call<> done) { return post(1257, {{"playerId", countryId}}, &Self::onStartCb, done); }
  bool reset(Call<> done) { return post(1259, &Self::onResetCb, done); }
  bool saodang(int countryId, Call<> done) { return post(1260, {{"playerId", countryId}}, &Self::onSaodangCb, done); }

 private:
  void onInfoCb(const Json::Value& data);
  void onTeamCb(const Json::Value& data);
  void onStartCb(const Json::Value& data);
  void onResetCb(const Json::Value& data);
  void onSaodangCb(const Json::Value& data);
};
