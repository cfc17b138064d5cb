/*
 * Checks the path from starting a match to the finished model: the request that is sent, the
 * reaction to failed or incomplete answers, and the two teams read from an answer or from the
 * tables. The tests start matches through the Launcher fixture or directly through MatchCommon,
 * whose model holds the latest match and is shared by all of them. The stage depth tells the
 * outcome, with 1 for the screen alone and 2 for a match above it. The last test calls Lua
 * functions that read and change the same data.
 */
#include "Net/HttpManager.h"
#include "Scenes/Show/LuaHelp.h"
#include "Scenes/Show/MatchUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/json.h"
#include "tests/Scenes/Show/launches.h"

namespace {

TEST_F(Launcher, AsksForEachKindOfMatch) {
  // Answers are held back, so each start meets a request that is still waiting. Exactly one may be
  // left afterwards, or a late answer could open the match before.
  net().hold();
  for (const Launch& launch : launches()) {
    EXPECT_TRUE(start(launch)) << launch.name;
    Json::Value sent = net().last(std::to_string(launch.command));
    // These two belong to the session and not to the kind of match, so they are taken out before
    // the parameters are compared as text.
    sent.removeMember("uid");
    sent.removeMember("token");
    EXPECT_EQ(compactJson(sent), launch.parameters) << launch.name;
    EXPECT_EQ(MatchCommon::getInstance()->matchType(), launch.type) << launch.name;
    EXPECT_EQ(MatchCommon::getInstance()->model()->getLuaMatchTypeName(), launch.luaTypeName) << launch.name;
    EXPECT_EQ(HttpManager::getInstance()->waiting(), 1) << "the answer before is dropped: " << launch.name;
  }
}

TEST_F(Launcher, TellsThePlayerWhatWentWrong) {
  const struct {
    // A failure is told by the message, by a call to the screen or by both. The code matters too:
    // "sponsor" calls the screen for 4247 but not for 500.
    const char* name;
    int code, calls;
    bool text;
  } kFailures[] = {{"career", 500, 0, true}, {"green", 500, 1, true},   {"melee", 500, 1, false},
                   {"spirit", 500, 1, true}, {"sponsor", 500, 0, true}, {"sponsor", 4247, 1, true}};
  for (const auto& failure : kFailures) {
    // A new screen for each failure, so that its count of calls starts at zero.
    screen = show(make<Screen>());
    net().answer(std::to_string(launch(failure.name).command),
                 format(R"({"code":%d,"msg":"no match today","data":{}})", failure.code));
    start(launch(failure.name));
    step(0.1f);
    EXPECT_EQ(screen->calls, failure.calls) << failure.name << failure.code;
    EXPECT_EQ(shows("no match today"), failure.text) << failure.name << failure.code;
    EXPECT_EQ(stage::depth(), 1);
  }
}

TEST_F(Launcher, ALostConnectionIsNoShortage) {
  net().answer("2027", R"({"code":-1})");
  start("melee");
  step(0.1f);
  EXPECT_EQ(screen->calls, 1);
}

// A null list must neither spoil the code of the answer nor keep the match from opening.
TEST_F(Launcher, NullIsAnEmptyList) {
  answer(launch("friend"), R"({"matchLog":{"atkScore":0,"list":null},"statistics":{"goalList":null}})");
  start("friend");
  step(0.1f);
  EXPECT_EQ(MatchCommon::getInstance()->model()->getCode(), 200);
  EXPECT_EQ(stage::depth(), 2);
}

TEST_F(Launcher, NoClubMeetsItself) {
  MatchCommon& matches = *MatchCommon::getInstance();
  matches.startPlayerPveMatch(screen, "", 10024, {});  // the champion of this chapter is the player's club
  step(0.1f);
  const MatchSide &home = matches.model()->home, &away = matches.model()->away;
  EXPECT_NE(home.name, away.name);
  EXPECT_NE(home.icon, away.icon);
  // Goals of type 1 belong to the home side and the others to the away side. Each scorer must be
  // found in the team on his side, so exchanging an opponent has to exchange the scorers as well.
  for (const Ref<MatchJinqiuVo>& goal : matches.model()->statistics->goals) {
    bool plays = false;
    for (auto [place, player] : (goal->getType() == 1 ? home : away).players)
      plays |= player.getPlayerId() == goal->getPlayerId();
    EXPECT_TRUE(plays) << goal->getPlayerId();
  }
}

TEST_F(Launcher, ReplaysKeepBothTeams) {
  // Both home players claim position 1, and the later one takes the place: one player remains,
  // 10030102. The id of the wounded player is text and exceeds 32 bits.
  net().answer("1104", R"({"code":200,"msg":"","data":{"atkNickName":"A","defNickName":"B","atkWoundPid":"5000000000",
    "atkPlayerList":[{"playerId":10030101,"position":1},{"playerId":10030102,"position":1}],"defPlayerList":[],
    "matchLog":{"atkName":"home","defName":"away","list":[]},"statistics":{"goalList":[]}}})");
  start(launch("league"));
  step(0.1f);
  const MatchModel& model = *MatchCommon::getInstance()->model();
  EXPECT_EQ(model.getCode(), 200);
  // The nickname becomes the name and the name in the log the subName, so the four parts join to
  // "A", "home", "B", "away".
  EXPECT_EQ(model.home.name + model.home.subName + model.away.name + model.away.subName, "AhomeBaway");
  EXPECT_EQ(model.home.woundPid, 5000000000);
  ASSERT_EQ(model.home.players.count(), 1);
  EXPECT_EQ(model.home.players.at(1)->getPlayerId(), 10030102);
  EXPECT_EQ(stage::depth(), 2);
  const Json::Value text = parseJson(model.getLuaMatchData());
  EXPECT_EQ(text["matchId"], 7);
  EXPECT_EQ(text["matchTypeName"], "league");
}

TEST_F(Launcher, TheComputersTeamsAreInTheTables) {
  for (const char* name : {"career", "legend"}) {
    const bool career = std::string(name) == "career";
    answer(launch(name));
    MatchCommon& matches = *MatchCommon::getInstance();
    // The opponent is given only by a number, and his eleven players and formation have to be
    // found from it.
    career ? matches.startPlayerPveMatch(screen, "a", 10100, {}) : matches.startLegendPveMatch(screen, "a", 3, {});
    step(0.1f);
    EXPECT_EQ(matches.model()->away.players.count(), 11) << name;
    EXPECT_GT(matches.model()->away.formation, 0) << name;
  }
}

TEST_F(Launcher, ScriptsReadAndChangeTheTeam) {
  // Each function packs its checks into one number, since callLuaFunc() hands back an integer.
  // opponent(), for example, gives 11 only if the last shirt number and the first player's rating
  // are right too.
  useScript(
      "function enterMatch(text) return 1 end\n"
      "function eleven() return #getTeamBattlePlayer().playerList end\n"
      "function opponent() local team = getCareerPveOppPlayer(10100).playerList\n"
      "  return team[11].number == 11 and team[1].zonghe == team[1].commentBase and #team end\n"
      "function report() local a, b = getReportMatchInfo(), getReportMatchInfo()\n"
      "  return a.matchWeek * 100 + b.matchWeek * 10 + b.fromType end\n"
      "function card() updateCardData(1, 77, 10030101)  updateCardData(3, 78, 10030101)  showLevelupTips(9, 10) end\n"
      "function goods() return LuaHelp:getInstance():createProperty(706, 3, 2) ~= nil and 1 end");
  LuaHelp& scripts = *LuaHelp::getInstance();
  UserData& user = *UserData::getInstance();
  EXPECT_EQ(scripts.callLuaFunc("eleven"), 11);
  EXPECT_EQ(scripts.callLuaFunc("opponent"), 11);
  MatchUtil::getInstance()->setMatchInfo(1, 2, 3, 4, 5, 0);
  // 401 is 4 * 100 + 0 * 10 + 1: the first read gives week 4, the second finds week 0 but still
  // has fromType 1. Reading the report therefore uses up the week.
  EXPECT_EQ(scripts.callLuaFunc("report"), 401);
  const int duels = TipUtil::getInstance()->getDuikangCount();
  scripts.callLuaFunc("card");
  ASSERT_TRUE(user.playerDic.has(77));
  EXPECT_EQ(user.playerDic.at(77)->getLevel(), 1);
  // Only the call with 1 adds a player; the one with 3 must not create the unknown 78.
  EXPECT_FALSE(user.playerDic.has(78));
  EXPECT_EQ(TipUtil::getInstance()->getDuikangCount(), duels + 1);
  EXPECT_EQ(scripts.callLuaFunc("goods"), 1);
  // A function that does not exist gives 0 and no error, so callers cannot tell it from one that
  // returns 0.
  EXPECT_EQ(scripts.callLuaFunc("unknown"), 0);
}

}  // namespace
