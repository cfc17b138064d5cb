#pragma once
#include <vector>

#include "Data/GoodsExVo.h"
#include "Data/PlayerInstanceVo.h"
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
  std::string name, subName;  // the large one, and the one below it
  std::string uid;
  int icon = 0, score = 0, formation = 0, privilege = 0, leagueRank = 0;
  Dictionary<PlayerInstanceVo> players;  // by position, 1 to 11
  long long woundPid = 0;                // who got injured, and which text tells it
  std::string woundName;
  int woundNum = 0;
};

// What the match brought. Each mode fills what it has.
struct MatchGains {
  int stars = 0, experience = 0, coin = 0, points = 0, activityNum = 0, boss = 0;
  int oldLevel = 0, newLevel = 0;
  long long oldTotal = 0, newTotal = 0, totalCoin = 0;
  int tili = 0;
  std::vector<Ref<GoodsExVo>> drops;
  std::vector<Ref<PlayerInstanceVo>> cards;  // the first is the one that is drawn
};

// Base of the requests that start a match or fetch a played one. The answer is kept twice: as text for the match
// scripts, and taken apart for the native playback.
class MatchModel : public BaseModel {
 public:
  FIELD(int, LuaMatchStatus)  // 1: the scripts play it
  FIELD(std::string, LuaMatchData)
  FIELD(std::string, LuaMatchTypeName)

  Dictionary<RoundVo> rounds;  // in the order of the log
  Ref<MatchStatisticsVo> statistics;
  MatchSide home, away;
  MatchGains gains;

  bool match(int command, const Parameters& parameters, Call<> done, int matchId = 0);

 protected:
  void matchCb(const Json::Value& data);
  // False when a part is missing; the code is 0 then, and the message says so.
  bool parseMatchLog(const Json::Value& log);
  bool parseStatistics(const Json::Value& statistics);
  virtual void parseMode(const Json::Value& data);  // sides and gains

 private:
  bool fail(const char* message);
  int matchId_ = 0;
};
