/*
 * Follows matches from the request that starts them until the player is back on the screen.
 * Launcher puts a counting Screen on the stage, and kLaunches lists what each start method must
 * ask the server. The tests then set an answer, taken from the sample or made up, which decides
 * what comes next: a match shown by the game, one played by Lua scripts, a sweep's result or an
 * error text. The stage's depth tells these apart: 1 while the screen is on top, 2 while a match
 * lies over it. An answer must be set before the start that asks for it.
 */
#include "Net/HttpManager.h"
#include "Scenes/Show/LuaHelp.h"
#include "Scenes/Show/MatchCommon.h"
#include "Scenes/Show/MatchUtil.h"
#include "Util/TipUtil.h"
#include "Util/UserData.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "host/common/places.h"
#include "tests/driver/game_test.h"

namespace {

using M = MatchCommon;

// Stands for the screen that starts a match. It counts how often the start method's callback
// reaches it.
struct Screen : Layer {
  int calls = 0;
  void called() { ++calls; }
};

// One way to start a match and what must come of it: the match type, the number of the command
// sent, its parameters as compact JSON, and the type name meant for the scripts, which stays empty
// where there is none.
struct Launch {
  const char* name;
  bool (*start)(M& matches, Node* layer, Call<> done);
  int type, command;
  const char* parameters;
  const char* luaTypeName = "";
};

// Makes a lambda without captures, which converts to the plain function pointer in Launch. The
// casts to void keep the compiler quiet where an expression uses neither the layer nor the
// callback. Commas within the call's own parentheses don't split the macro's argument.
#define WITH(expression) [](M& m, Node* l, Call<> d) { return (void)l, (void)d, m.expression; }
// The parameters are compared as text, so their keys stand in alphabetical order and their values
// are strings. Calls with several arguments use different values, so that a mix-up shows:
// "champion" passes 1 and 2 and expects them as championPlayerId and activityId. Neither types nor
// commands are unique: type 27 belongs to 2002 and 2172, and command 1751 serves both "summit" and
// "clan".
const Launch kLaunches[] = {
    {"stage", WITH(startPveMatch("a", 7)), 1, 1014, R"({"matchId":"7"})"},
    {"stage sweep", WITH(startPveMatchSaodang(l, "a", 7)), 1, 1049, R"({"matchId":"7"})"},
    {"world rank", WITH(startPvpMatch("a", 3, "1-2")), 2, 1028, R"({"oppUid":"1-2"})"},
    {"career", WITH(startPlayerPveMatch(l, "a", 7, d)), 3, 1073, R"({"matchId":"7"})", "career"},
    {"career sweep", WITH(startPlayerPveMatchSaodang(l, "a", 7, d)), 3, 1075, R"({"matchId":"7"})"},
    {"career sweeps", WITH(startPlayerCareerMatchSaodang(l, "a", 7, 5, d)), 3, 1683, R"({"count":"5","matchId":"7"})"},
    {"legend", WITH(startLegendPveMatch(l, "a", 7, d)), 4, 1090, R"({"matchId":"7"})", "legend"},
    {"legend sweep", WITH(startLegendPveMatchSaodang(l, "a", 7, d)), 4, 1091, R"({"matchId":"7"})"},
    {"classic", WITH(startWorldCupReviewMatch(l, d)), 5, 1842, "{}", "wcclassreview"},
    {"top match", WITH(startWorldCupTopPvpMatch(l, d)), 5, 1870, "{}", "wctopmatch"},
    {"nation", WITH(startNationPvpMatch(l, d)), 5, 1894, "{}", "nationmatch"},
    {"elite club", WITH(startHaomenPveMatch(l, "a", 7, d)), 6, 1096, R"({"matchId":"7"})"},
    {"league", WITH(startLeaguePvpMatch(l, 7, d, true)), 7, 1104, R"({"matchId":"7"})", "league"},
    {"mail", WITH(startEmailPvpMatch(l, 7, d)), 7, 1164, R"({"matchId":"7"})", "emailviewmatch"},
    {"euro friend", WITH(startCSEUFriendPvpMatch(l, 7, d)), 7, 1411, "{}"},
    {"euro final", WITH(startCSEUFinalPvpMatch(l, 7, d)), 7, 1410, R"({"matchId":"7"})"},
    {"stars", WITH(startStarsPvpMatch(l, 7, d)), 7, 1548, R"({"matchId":"7"})"},
    {"summit", WITH(startSummitPvpMatch(l, 7, d, false)), 7, 1751, R"({"matchId":"7"})", "league"},
    {"first", WITH(startFirstMatch(l, d)), 8, 1108, "{}"},
    {"friend", WITH(startFriendMatch(l, "a", "1-2", d)), 9, 1121, R"({"friendUid":"1-2"})", "friendmatch"},
    {"new elite club", WITH(startNewHaomenPveMatch(l, "a", 7, d)), 10, 1154, R"({"matchId":"7"})", "haomen"},
    {"business", WITH(startBusinessMatch(l, "a", 1, 2, d)), 11, 1244, R"({"gridId":"2","type":"1"})", "bussiness"},
    {"euro cup", WITH(startEuroCupMatch(l, 4, d)), 12, 1258, R"({"param":"4"})", "eurocup2012"},
    {"smackdown", WITH(startSmackdownMatch(l, "a", 4, d)), 13, 1296, R"({"type":"4"})"},
    {"stadium", WITH(startStadiumContentionMatch(l, "a", 4, d)), 14, 1669, R"({"positionId":"4"})",
     "stadiumcontention"},
    {"championship", WITH(startKuafuPvpMatch(l, 7, d)), 15, 1337, R"({"matchId":"7"})", "kuafu"},
    {"peak", WITH(startPeakMatch(l, "a", d)), 16, 1359, "{}", "peak"},
    {"glory", WITH(startGloryRoadMatch(l, "a", 7, d)), 17, 1694, R"({"matchId":"7"})", "glory"},
    {"euro ladder", WITH(startCSEULadderPvpMatch(l, 7, d)), 18, 1383, "{}", "cseuroladder"},
    {"euro history", WITH(startCSEUHistoryMatch(l, 7, d)), 19, 1373, R"({"matchId":"7"})"},
    {"stars prepare", WITH(startStarsPrepareMatch(l, 7, d)), 20, 1530, "{}"},
    {"legend review", WITH(startLegnedReviewMatch(l, 4, d)), 21, 1539, R"({"driveId":"4"})"},
    {"story", WITH(startLegnedStoryMatch(l, 1, 2, d)), 22, 1577, R"({"categoryId":"1","matchNumber":"2"})",
     "legendstory"},
    {"ladder", WITH(startLadderMatch(l, d)), 23, 1643, "{}", "ladder"},
    {"clan", WITH(startClanPvpMatch(l, 7, d)), 24, 1751, R"({"matchId":"7"})", "clanpvp"},
    {"fierce", WITH(startFirecePvpMatch(l, d)), 25, 1773, "{}", "fiercepvp"},
    {"sponsor", WITH(startAdPPYXPvpMatch(l, 4, d)), 26, 1804, R"({"brandId":"4"})", "advertise"},
    {"sponsor rank", WITH(startAdLQZZPvpMatch(l, 4, 5, d)), 26, 1811, R"({"brandId":"4","matchRank":"5"})",
     "advertise"},
    {"champion", WITH(startCTIPveMatch(l, 1, 2, d)), 27, 2002, R"({"activityId":"2","championPlayerId":"1"})",
     "championcome"},
    {"green", WITH(startGreenPveMatch(l, 1, 2, d)), 27, 2172, R"({"bossId":"1","type":"2"})", "greenChallenge"},
    {"melee", WITH(startClanPMPvpMatch(l, "a", 1, 2, "3-4", 5, d)), 28, 2027,
     R"({"businessId":"1","curCorpsId":"5","curUid":"3-4","type":"2"})", "clanpmpvp"},
    {"best world cup", WITH(startBestWorldCupPvpMatch(l, d)), 29, 2071, "{}", "bestworldcuppvp"},
    {"tactical", WITH(startTacticalPveMatch(l, 1, 2, "3-4", d)), 29, 2184,
     R"({"buffId":"2","lookUid":"3-4","pointId":"1"})", "tacticalAdvance"},
    {"spirit", WITH(startFightSpiritMatch(l, 4, d)), 30, 2262, R"({"diffGrade":"4"})", "fightSpirit"},
    {"qualifying", WITH(startQualifyingMatch(l, 7, d)), 31, 2284, R"({"matchId":"7"})", "qualifying"},
};

class Launcher : public GameTest {
 protected:
  Launcher() : screen(show(make<Screen>())) {}
  // Returns what the start method returns. The callback is bound to the current screen, so a test
  // that replaces the screen must do so before it starts a match.
  bool start(const Launch& launch) { return launch.start(*M::getInstance(), screen, {screen, &Screen::called}); }
  // An unknown name fails the test but still returns an entry, so that the caller's reference is
  // valid.
  const Launch& launch(const std::string& name) {
    for (const Launch& one : kLaunches)
      if (one.name == name) return one;
    ADD_FAILURE() << name;
    return kLaunches[0];
  }
  // The sample's career match, with another member or two.
  std::string careerAnswer(const std::string& name, const Json::Value& value) {
    // The member goes into "data" and replaces one of the same name. The result can answer other
    // commands too, as the ladder test does with 1643.
    Json::Value answer = parseJson(files::readPath(places::sources() + "/sample/Show/answers/1073.json").value_or(""));
    answer["data"][name] = value;
    return compactJson(answer);
  }
  // Installs main.lua in the writable folder, either the given text or, if that is empty, the
  // sample's script. The file must exist before the search path is added and the results of
  // earlier searches are forgotten; a test therefore calls this before it starts a match.
  void useScript(const std::string& text = "") {
    const std::string folder = files::writableDirectory() + "Script";
    const std::string sample = places::sources() + "/sample/Show/Script/main.lua";
    files::makeFolder(folder);
    files::writePath(folder + "/main.lua", text.empty() ? files::readPath(sample).value_or("") : text);
    files::addSearchPath(folder);
    files::forgetFound();
  }
  Screen* screen;
};

TEST_F(Launcher, AsksForEachKindOfMatch) {
  // Keeps the answers back, so that no match opens while the whole table is run through.
  net().hold();
  for (const Launch& launch : kLaunches) {
    EXPECT_TRUE(start(launch)) << launch.name;
    Json::Value sent = net().last(std::to_string(launch.command));
    // These two belong to the login and not to the match, so the table leaves them out.
    sent.removeMember("uid");
    sent.removeMember("token");
    EXPECT_EQ(compactJson(sent), launch.parameters) << launch.name;
    EXPECT_EQ(M::getInstance()->matchType(), launch.type) << launch.name;
    EXPECT_EQ(M::getInstance()->model()->getLuaMatchTypeName(), launch.luaTypeName) << launch.name;
    // Nothing has been answered, so one waiting request means that each start gave up the one
    // before it.
    EXPECT_EQ(HttpManager::getInstance()->waiting(), 1) << "the answer before is dropped: " << launch.name;
  }
}

TEST_F(Launcher, TellsThePlayerWhatWentWrong) {
  // The columns are the answer's code, how often the callback runs and whether the server's text
  // is shown. Modes differ: "career" shows the text without calling back, "melee" calls back
  // without the text. "sponsor" depends on the code: it calls back for 4247 but not for 500.
  const struct {
    const char* name;
    int code, calls;
    bool text;
  } kFailures[] = {{"career", 500, 0, true}, {"green", 500, 1, true},   {"melee", 500, 1, false},
                   {"spirit", 500, 1, true}, {"sponsor", 500, 0, true}, {"sponsor", 4247, 1, true}};
  for (const auto& failure : kFailures) {
    // A new screen for each case lets its calls start from 0.
    screen = show(make<Screen>());
    net().answer(std::to_string(launch(failure.name).command),
                 format(R"({"code":%d,"msg":"no match today","data":{}})", failure.code));
    start(launch(failure.name));
    step(0.1f);
    EXPECT_EQ(screen->calls, failure.calls) << failure.name << failure.code;
    EXPECT_EQ(shows("no match today"), failure.text) << failure.name << failure.code;
    // After a failure no match may lie over the screen.
    EXPECT_EQ(stage::depth(), 1);
  }
}

TEST_F(Launcher, ReplaysKeepBothTeams) {
  // This answer holds the awkward cases: an id too large for 32 bits, sent as a string, two
  // players on the same position, an empty away team and no match id.
  net().answer("1104", R"({"code":200,"msg":"","data":{"atkNickName":"A","defNickName":"B","atkWoundPid":"5000000000",
    "atkPlayerList":[{"playerId":10030101,"position":1},{"playerId":10030102,"position":1}],"defPlayerList":[],
    "matchLog":{"atkName":"home","defName":"away","list":[]},"statistics":{"goalList":[]}}})");
  start(launch("league"));
  step(0.1f);
  const MatchModel& model = *M::getInstance()->model();
  EXPECT_EQ(model.getCode(), 200);
  // Each team's name comes from matchLog and its subName from the nickname: "home" + "A" + "away"
  // + "B".
  EXPECT_EQ(model.home.name + model.home.subName + model.away.name + model.away.subName, "homeAawayB");
  EXPECT_EQ(model.home.woundPid, 5000000000);
  // Both players claim position 1. The later one replaces the earlier, so one is left, under the
  // key 1.
  ASSERT_EQ(model.home.players.count(), 1);
  EXPECT_EQ(model.home.players.at(1)->getPlayerId(), 10030102);
  EXPECT_EQ(stage::depth(), 2);
  const Json::Value text = parseJson(model.getLuaMatchData());
  // The id comes from the call, as the answer has none.
  EXPECT_EQ(text["matchId"], 7);
  EXPECT_EQ(text["matchTypeName"], "league");
}

TEST_F(Launcher, ScriptsPlayTheMatchAndLeadBack) {
  useScript();
  // With luaMatchStatus at 1 the scripts are asked to play the match instead of the game.
  net().answer("1073", careerAnswer("luaMatchStatus", 1));
  start(launch("career"));
  ASSERT_TRUE(waitFor("进球", 5));
  picture("match-script.png");
  ASSERT_TRUE(waitFor("jieshu000", 10));
  EXPECT_TRUE(has("2") && has("1"));
  picture("match-script-end.png");
  tap("jieshu000");
  step(0.1f);
  // The screen's parent is the scene it was shown in, so this compares scenes and proves that the
  // same one runs again.
  EXPECT_EQ(stage::running(), screen->parent());
  EXPECT_EQ(stage::depth(), 1);
}

TEST_F(Launcher, FaultyScriptsLeaveTheMatchToTheGame) {
  // Pushes a scene and breaks off only then, so the fault leaves something on the stage.
  useScript("function enterMatch(text) pushScene(newScene())  error('broken') end");
  expectWarning("broken");
  expectWarning("the match scripts do not play the match");
  net().answer("1073", careerAnswer("luaMatchStatus", 1));
  start(launch("career"));
  ASSERT_TRUE(waitFor("tiaoguo000", 15));
  // The screen and the game's own match. A depth of 3 would mean that the script's scene was left
  // behind.
  EXPECT_EQ(stage::depth(), 2);
}

TEST_F(Launcher, ABeatenBossLeavesACardToDraw) {
  // The bossStatus makes the cards appear after the match, ahead of the result.
  net().answer("1073", careerAnswer("bossStatus", 1));
  UserData::getInstance()->teamInfo.setPrivilege(2);
  start(launch("career"));
  ASSERT_TRUE(waitFor("tiaoguo000", 15));
  step(3);
  tap("tiaoguo000");
  ASSERT_TRUE(waitFor("card 3", 5));
  // The result has to wait until a card is drawn.
  EXPECT_FALSE(has("result jieshu000"));
  tap("card 3");
  step(0.6f);
  EXPECT_FALSE(has("card 3"));
  // A second tap, on another card, must change nothing.
  tap("card 1");
  step(0.3f);
  EXPECT_TRUE(has("card 1")) << "only one is drawn";
  ASSERT_TRUE(waitFor("result jieshu000", 5));
  step(1);
  picture("match-cards.png");
  tap("result jieshu000");
  step(0.1f);
  EXPECT_EQ(stage::running(), screen->parent());
}

TEST_F(Launcher, ANewLevelIsAnnounced) {
  Json::Value team;
  // One above the current level, so that the answer counts as a rise whatever level the sample's
  // team has.
  team["level"] = UserData::getInstance()->teamInfo.getLevel() + 1;
  net().answer("1073", careerAnswer("teaminfo", team));
  start(launch("career"));
  ASSERT_TRUE(waitFor("tiaoguo000", 15));
  step(3);
  // Drops the notifications of the match itself, so that only those after the skip are counted.
  forget();
  tap("tiaoguo000");
  step(1);
  EXPECT_EQ(posted("tips"), 1);
  EXPECT_TRUE(shows(std::to_string(team["level"].asInt())));
  picture("match-level.png");
}

TEST_F(Launcher, TheResultShowsWhatTheModeBrings) {
  net().answer("1643", careerAnswer("addScore", 12));
  start(launch("ladder"));
  ASSERT_TRUE(waitFor("tiaoguo000", 15));
  step(3);
  tap("tiaoguo000");
  step(1);
  // The line is made of the mode's label for its points and the answer's addScore of 12.
  EXPECT_TRUE(shows("天梯积分 +12"));
  picture("match-ladder.png");
}

TEST_F(Launcher, ASweepShowsItsResultOnTheScreen) {
  start(launch("career sweep"));
  step(0.1f);
  EXPECT_EQ(screen->calls, 1);
  // A sweep puts its result on the screen itself, so no scene is pushed.
  EXPECT_EQ(stage::depth(), 1);
  tap("result zcsd000");
  EXPECT_EQ(posted("zaicisaodang"), 1);

  start(launch("career sweeps"));
  step(0.1f);
  // The count goes on from the first sweep, as the screen is the same.
  EXPECT_EQ(screen->calls, 2);
  EXPECT_EQ(posted("saodangManyTimes"), 1);
  const MatchGains& gains = M::getInstance()->model()->gains;
  // The table asks for 5 sweeps and the sample answers with 3, so the number of entries follows
  // the answer.
  EXPECT_EQ(gains.sweeps.size(), 3u);
  // totalCoin is the balance after the sweeps and not the gain, which is why it equals the team's
  // coins.
  EXPECT_EQ(UserData::getInstance()->teamInfo.getCoin(), gains.totalCoin);
  EXPECT_GT(gains.totalCoin, 25800);
}

TEST_F(Launcher, ScriptsReadAndChangeTheTeam) {
  // Each function packs its checks into one number, as callLuaFunc gives back a number. "opponent"
  // returns the size of the team only if the shirt number and the rating are right as well.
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
  // 4 * 100 + 0 * 10 + 1: the first read gets week 4 and uses it up, the second gets week 0, while
  // fromType stays 1.
  EXPECT_EQ(scripts.callLuaFunc("report"), 401);
  const int duels = TipUtil::getInstance()->getDuikangCount();
  scripts.callLuaFunc("card");
  ASSERT_TRUE(user.playerDic.has(77));
  EXPECT_EQ(user.playerDic.at(77)->getLevel(), 1);
  // The same card data is refused under the first argument 3, whereas 1 added card 77.
  EXPECT_FALSE(user.playerDic.has(78));
  EXPECT_EQ(TipUtil::getInstance()->getDuikangCount(), duels + 1);
  EXPECT_EQ(scripts.callLuaFunc("goods"), 1);
  // A function that the script doesn't define counts as 0 and not as an error.
  EXPECT_EQ(scripts.callLuaFunc("unknown"), 0);
}

}  // namespace
