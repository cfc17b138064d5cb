#pragma once
#include "Model/Matches/Show/MatchRecords.h"
#include "Net/BaseModel.h"

// How an answer lists a team's players.
struct Eleven {
  bool inOrder = false;    // they take the places 1 to 11 as they come, not by their "position"
  bool withState = false;  // with "gradation", "status" and "wound"
};

// Base of the requests that start a match or fetch a played one; Scenes/Matches/Show/MatchCommon.h shows a whole mode.
// The base reads nothing by itself: a mode's handler names its members and calls the helpers that fit its answer. What
// it does decides what follows: an answer given to the scripts is played by them, one whose playback was read by the
// native scenes, any other one is not played. A helper that answers false has called fail(): the handler returns.
class MatchModel : public BaseModel {
 public:
  FIELD(int, LuaMatchStatus)  // 1: the scripts play it
  FIELD(std::string, LuaMatchData)

  // The launcher sets these before the request is sent.
  FIELD(std::string, LuaMatchTypeName)
  bool isNativeOnly = false;
  std::string title;  // what the starting screen calls the opponent

  Dictionary<RoundVo> rounds;  // in the order of the log
  Ref<MatchStatisticsVo> statistics;
  MatchSide home, away;  // "atk" and "def"
  MatchGains gains;

  int matchId() const { return matchId_; }              // below 0: there is no match to show
  bool isPlayable() const { return bool(statistics); }  // natively
  long long lead() const { return static_cast<long long>(home.score) - away.score; }
  bool hasWon() const { return gains.isWon.value_or(lead() >= 0); }  // or drawn

 protected:
  int matchId_ = 0;  // noted by the requests whose answer or screen needs it

  // Absent, or the number 0. Null in its place is an empty list.
  static bool isMissing(const Json::Value& object, const char* name);
  bool require(const Json::Value& object, std::initializer_list<const char*> names);  // else "data error"

  // ---- The scripts get the whole answer, with the mode's name and the members of "more" at its top.
  bool isForScripts(const Json::Value& data, const Json::Value& more = {});  // as "luaMatchStatus" says
  void giveToScripts(const Json::Value& more = {});                          // whatever it says
  static Json::Value teamBefore(int matchId);                                // "matchId", "oldLevel", "oldTotalExp"

  // ---- the match
  bool readPlayback(const Json::Value& data);    // "matchLog" with its head, and "statistics"
  void readHead(const Json::Value& log);         // both sides' "...Score", "...Icon", "...Uid", "...Name"; "star"
  void readSweptScore(const Json::Value& data);  // "atkScore", "defScore"; the lead gives the stars

  // ---- the teams
  static void readPlayers(MatchSide& team, const Json::Value& players, Eleven form = {});
  static void readEleven(MatchSide& team, const Json::Value& lineup, Eleven form = {});  // "formatId", "playerList"
  bool readOpponent(const Json::Value& data, const char* name, Eleven form = {});        // such a lineup, required
  void takeComputersEleven(int lineupId);                                                // the opponent, from the table

  // ---- the gains
  void readTotals(const Json::Value& team);    // "level", "experience", "coin", "tili": what the team has now
  void readPay(const Json::Value& data);       // a stage's "coin", "experience", "bossStatus", totals in "teaminfo"
  void readAwards(const Json::Value& awards);  // "id", "num", "type" ... of each
  void readCards(const Json::Value& cards);    // to draw from after a boss

 private:
  bool isOrdered() const override { return true; }  // by itself, too, when an opponent has been found
  bool parseMatchLog(const Json::Value& log);
  bool parseStatistics(const Json::Value& from);
};
