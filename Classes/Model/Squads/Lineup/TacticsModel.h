/*
 * Fetches and changes the tactics of several squads, each with its own pair of commands. The
 * public methods mostly choose the command, while fetch() and change() do the shared work. A fetch
 * fills the option and LuaMatchStatus; a change sends a complete option but gets back just the two
 * tactics. To have the other values up to date after a change, fetch again.
 */
#pragma once
#include "Data/Lineup/TacticsAttInfoTwo.h"
#include "Net/BaseModel.h"

// The tactics of a squad: a preset of the tactics table, or type 100 with values of the user's own.
class TacticsModel : public BaseModel {
 public:
  // Set by the full fetches only; a change sends the caller's value and doesn't store it here.
  FIELD(int, LuaMatchStatus)
  TacticsAttInfoTwoVo option;  // from the response; after a change only AtkTactics and DefTactics

  // The fetches share one option, so the tactics of one competition replace those fetched before
  // for another.
  bool getTacticsAtt(Call<> done) { return fetch(1491, done); }
  bool getClanTacticsAtt(Call<> done) { return fetch(1730, done); }
  bool getNationTacticsAtt(Call<> done);
  bool getBwcTacticsAtt(Call<> done) { return fetch(2077, done); }
  bool getQualifyingTacticsAtt(Call<> done) { return fetch(2286, done); }

  // "to" has to be filled completely, since change() sends all its option values and not just the
  // altered ones.
  bool changeTacticsAttTwo(const TacticsAttInfoTwoVo& to, int luaMatchStatus, Call<> done) {
    return change(1492, to, luaMatchStatus, done);
  }
  bool changeClanTacticsAtt(const TacticsAttInfoTwoVo& to, int luaMatchStatus, Call<> done) {
    return change(1731, to, luaMatchStatus, done);
  }
  bool changeNationTacticsAtt(const TacticsAttInfoTwoVo& to, int luaMatchStatus, Call<> done);
  bool changeBwcTacticsAtt(const TacticsAttInfoTwoVo& to, int luaMatchStatus, Call<> done) {
    return change(2078, to, luaMatchStatus, done);
  }
  // The number of this command is lower than that of its fetch, 2286. In the other pairs the
  // change follows the fetch by one, as in 2077 and 2078, so don't derive one from the other.
  bool changeQualifyingTacticsAtt(const TacticsAttInfoTwoVo& to, int luaMatchStatus, Call<> done) {
    return change(2283, to, luaMatchStatus, done);
  }

  // The older command, with six values.
  bool changeTacticsAtt(int type, int jing, int fangs, int zhongl, int bianl, int chuanq, int guoren,
                        int luaMatchStatus, Call<> done) {
    // The same command as in changeTacticsAttTwo(), but with other names for the values. The
    // response is read in the same way.
    return post(1492,
                {{"type", type},
                 {"jing", jing},
                 {"fangs", fangs},
                 {"zhongl", zhongl},
                 {"bianl", bianl},
                 {"chuanq", chuanq},
                 {"guoren", guoren},
                 {"luaMatchStatus", luaMatchStatus}},
                &TacticsModel::changeTacticsAttCb, done);
  }

  // Only AtkTactics and DefTactics, without the other values.
  bool getTactics(Call<> done) { return post(1118, &TacticsModel::changeTacticsAttCb, done); }
  // Has no callback of its own, so the option keeps its old tactics until they are fetched again.
  bool updateTactics(int tacticsId, Call<> done) { return post(1119, {{"tacticsId", tacticsId}}, done); }

 private:
  bool fetch(int command, const Call<>& done) { return post(command, &TacticsModel::tacticsAttCb, done); }
  bool change(int command, const TacticsAttInfoTwoVo& to, int luaMatchStatus, const Call<>& done);
  void tacticsAttCb(const Json::Value& data);
  void changeTacticsAttCb(const Json::Value& data);
};
