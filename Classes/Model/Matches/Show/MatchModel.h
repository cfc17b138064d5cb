#pragma once
#include "Model/Matches/Show/MatchRecords.h"
#include "Net/BaseModel.h"

// The form in which a response lists a team's players.
struct Eleven {
  bool inOrder = false;    // the list's order gives the positions 1 to 11; else the field "position" does
  bool withState = false;  // the list also has "gradation", "status" and "wound"
};

// Base of the requests that start a match or load a match that was played. MatchCommon.h in Scenes/Matches/Show has a
// complete example of a competition. The handler of a derived class reads the response with the helpers below, and
// thereby decides who plays the match: the scripts after giveToScripts(), the native scenes after readPlayback(), else
// nobody. If a helper returns false, it has called fail(), and the handler must return.
class MatchModel : public BaseModel {
 public:
  FIELD(int, LuaMatchStatus)  // 1: the scripts play the match
  FIELD(std::string, LuaMatchData)

  // MatchCommon sets these before the request is sent.
  FIELD(std::string, LuaMatchTypeName)
  bool isNativeOnly = false;
  std::string title;  // the opponent's name on the screen that has started the match

  Dictionary<RoundVo> rounds;  // by RoundId, in the order of the log
  Ref<MatchStatisticsVo> statistics;
  MatchSide home, away;  // "atk" and "def" in the response
  MatchGains gains;

  int matchId() const { return matchId_; }              // below 0: there is no match to show
  bool isPlayable() const { return bool(statistics); }  // whether the native scenes can play the match
  long long lead() const { return static_cast<long long>(home.score) - away.score; }
  bool hasWon() const { return gains.isWon.value_or(lead() >= 0); }  // also true after a draw

 protected:
  int matchId_ = 0;  // only set by requests whose response or screen needs it

  // Returns true if there is no such member, or if it is the number 0. Null counts as an empty list.
  static bool isMissing(const Json::Value& object, const char* name);
  bool require(const Json::Value& object, std::initializer_list<const char*> names);  // fails if a member is missing

  // ---- The scripts get the whole response, with the match type's name and the members of "more" added at its top.
  // If "luaMatchStatus" is 1, gives the data to the scripts and returns true.
  bool isForScripts(const Json::Value& data, const Json::Value& more = {});
  void giveToScripts(const Json::Value& more = {});  // gives the data to the scripts in any case
  static Json::Value teamBefore(int matchId);        // returns "matchId", "oldLevel" and "oldTotalExp"

  // ---- the match
  bool readPlayback(const Json::Value& data);  // reads the members "matchLog" and "statistics"
  void readHead(const Json::Value& log);  // reads "star", and both teams' "...Score", "...Icon", "...Uid" and "...Name"
  void readSweptScore(const Json::Value& data);  // reads "atkScore" and "defScore"; the difference gives the stars

  // ---- the teams
  static void readPlayers(MatchSide& team, const Json::Value& players, Eleven form = {});
  // Reads "formatId" and "playerList".
  static void readEleven(MatchSide& team, const Json::Value& lineup, Eleven form = {});
  // Reads the opponent's lineup, which must exist.
  bool readOpponent(const Json::Value& data, const char* name, Eleven form = {});
  void takeComputersEleven(int lineupId);  // takes the opponent's lineup from the table

  // ---- the gains
  void readTotals(const Json::Value& team);  // reads the team's new "level", "experience", "coin" and "tili"
  void readPay(const Json::Value& data);  // reads "coin", "experience", "bossStatus", and the new totals in "teaminfo"
  void readAwards(const Json::Value& awards);  // reads goods with "id", "num", "type" and so on
  void readCards(const Json::Value& cards);    // reads the cards from which the user draws after a boss

 private:
  bool isOrdered() const override { return true; }  // also without a tap, as when an opponent has been found
  bool parseMatchLog(const Json::Value& log);
  bool parseStatistics(const Json::Value& from);
};
