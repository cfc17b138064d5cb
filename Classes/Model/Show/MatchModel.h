#pragma once
#include <vector>

#include "Data/Records/GoodsExVo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Net/BaseModel.h"

// One line of the commentary.
struct ActionVo : BaseObject {
  FIELD(int, Time)   // second of the match
  FIELD(int, ActId)  // chooses the text, and whether it is a goal
  FIELD(int, ActPlayerId)
  FIELD(bool, Home)
  std::vector<int> args;  // players and skills that the text names, in its order
};

struct RoundVo : BaseObject {
  FIELD(int, RoundId)    // from 25 on: penalties
  FIELD(int, RoundType)  // 1 home, 2 away, 0: by the id
  std::vector<Ref<ActionVo>> actions;
};

struct MatchJinqiuVo : BaseObject {  // a goal
  FIELD(int, Type)                   // 1 home, 2 away
  FIELD(int, Time)
  FIELD(int, PlayerId)
};

struct MatchStatisticsVo : BaseObject {
  FIELD(int, AtkKongqiu)    // possession
  FIELD(int, AtkShemen)     // shots
  FIELD(int, AtkShezheng)   // shots on target
  FIELD(int, AtkZhugong)    // assists
  FIELD(int, AtkQiangduan)  // steals
  FIELD(int, AtkPujiu)      // saves
  FIELD(int, AtkVs)
  FIELD(int, DefKongqiu)
  FIELD(int, DefShemen)
  FIELD(int, DefShezheng)
  FIELD(int, DefZhugong)
  FIELD(int, DefQiangduan)
  FIELD(int, DefPujiu)
  FIELD(int, DefVs)
  std::vector<Ref<MatchJinqiuVo>> goals;
};

// What the playback shows of one team, whatever the mode.
struct MatchSide {
  std::string name, subName;  // the club's, and below it the team's
  std::string uid;
  int icon = 0, score = 0, formation = 0, privilege = 0, leagueRank = 0;
  bool guild = false;
  Dictionary<PlayerInstanceVo> players;  // by position, 1 to 11
  long long woundPid = 0;                // the card that got injured
  int woundPlayerId = 0, woundType = 0;
  std::string woundName;
  int woundNum = 0;  // which text tells it
};

// What a reviewed legend's match paid.
struct ReviewAwardVo : BaseObject {
  FIELD(int, SuccessNum)
  FIELD(int, OneAward)
  FIELD(int, AllNum)
  FIELD(int, Multiple)  // hundredths
  FIELD(int, ZnbAward)
  FIELD(int, IsFirst)  // 1: sweeps are open from now on
  FIELD(int, Fall)     // 1: there is an award to show
};

// What the match brought. Each mode fills what it has.
struct MatchGains {
  int stars = 0, experience = 0, coin = 0, points = 0, activityNum = 0, boss = 0;
  int props = 0;  // the second number: goods, contribution or goals
  ReviewAwardVo review;
  int oldLevel = 0, newLevel = 0;
  long long oldTotal = 0, newTotal = 0, totalCoin = 0;
  int tili = 0, jingli = 0, yinji = 0;  // what the team has now
  using Drops = std::vector<Ref<GoodsExVo>>;
  Drops drops;
  std::vector<Drops> sweeps;                 // of several at once, each one's
  std::vector<Ref<PlayerInstanceVo>> cards;  // the first is the one that is drawn
};

// Base of the requests that start a match or fetch a played one. The answer is kept twice: as text for the match
// scripts, and taken apart for the native playback.
class MatchModel : public BaseModel {
 public:
  FIELD(int, LuaMatchStatus)  // 1: the scripts play it
  FIELD(std::string, LuaMatchData)
  FIELD(std::string, LuaMatchTypeName)
  FIELD(int, MatchStatus)  // of a ranked season's match; 3: it has been played

  Dictionary<RoundVo> rounds;  // in the order of the log
  Ref<MatchStatisticsVo> statistics;
  MatchSide home, away;
  MatchGains gains;

  bool match(int command, const Parameters& parameters, Call<> done);
  bool sweep(int command, const Parameters& parameters, Call<> done);  // decided at once, without a commentary
  bool isPlayable() const { return statistics.get() != nullptr; }      // natively

 protected:
  // Absent, or the number 0. Null in its place is an empty list.
  static bool isMissing(const Json::Value& object, const char* name);
  virtual void parseMode(const Json::Value& data);  // sides and gains; a failure ends the reading
  static void readPlayers(MatchSide& team, const Json::Value& players);
  void readTeam(const Json::Value& team);   // what it has now
  int matchId() const { return matchId_; }  // as it was asked for; 0: without one

 private:
  void matchCb(const Json::Value& data);
  bool parseMatchLog(const Json::Value& log);
  bool parseStatistics(const Json::Value& statistics);
  bool parsePlayback(const Json::Value& data);
  int matchId_ = 0;
};
