#pragma once
#include <optional>
#include <vector>

#include "Model/Matches/Show/MatchModel.h"

// The older challenge: the user beats the clubs of one league, up to a boss, and can win a player as a recruit.

struct HaomenLeagueMatchVo : BaseObject {
  FIELD(int, LeagueId)
  FIELD(int, PlayerId)  // the player who is featured in this league
};

struct HaomenPveMatchVo : BaseObject {
  static constexpr int kFree = 1;
  FIELD(int, MatchId)
  FIELD(int, Star)
  FIELD(int, MatchStatus)  // kFree: can be played; else it can be played again for Diamond
  FIELD(int, Diamond)
};

struct HaomenZhaomuVo : BaseObject {
  static constexpr int kGiven = 1;
  FIELD(int, PlayerId)
  FIELD(int, Status)  // kGiven: the club has got this player; else he is only shown
};

class MatchesHaomenModel : public BaseModel {
  using Self = MatchesHaomenModel;

 public:
  FIELD(int, LeagueMatchStatus)
  FIELD(int, NewLeagueId)
  FIELD(int, PlayerProp)                    // progress towards the recruit, in percent
  Dictionary<HaomenLeagueMatchVo> leagues;  // by id
  Dictionary<HaomenPveMatchVo> states;      // by match id
  Dictionary<HaomenZhaomuVo> recruits;      // by index

  bool haomenInfo(Call<> done) { return post(1095, &Self::onHaomenInfo, done); }
  bool haomenZhaomu(Call<> done) { return post(1097, &Self::onHaomenZhaomu, done); }
  bool haomenXuanze(int leagueId, Call<> done) {
    return post(1098, {{"leagueId", leagueId}}, &Self::onHaomenXuanze, done);
  }

 private:
  void onHaomenInfo(const Json::Value& data);
  void onHaomenZhaomu(const Json::Value& data);
  void onHaomenXuanze(const Json::Value& data);
};

class MatchesHaomenPveModel : public MatchModel {
  using Self = MatchesHaomenPveModel;

 public:
  FIELD(int, PlayerProp)
  std::optional<int> diamonds;          // the club's diamonds after the match
  Dictionary<HaomenPveMatchVo> states;  // by match id

  bool match(int matchId, Call<> done) {
    matchId_ = matchId;
    return post(1096, {{"matchId", matchId}}, &Self::onMatchCb, done);
  }
  bool saodang(int matchId, Call<> done) { return post(1091, {{"matchId", matchId}}, &Self::onSaodangCb, done); }

 private:
  void onMatchCb(const Json::Value& data);
  void onSaodangCb(const Json::Value& data);
  bool readGains(const Json::Value& data, const char* diamondsName);
};
