/*
 * Follows a match from its start to its result: the request, the report of a failure, the gains,
 * the teams shown and the scripts that can take over. Two small models of their own prove that
 * MatchCommon::start() needs no more than a kind, a caller and a request to send. The other
 * matches start from known launches, with responses held back or changed, and "caller" counts how
 * often the starting screen is called back. The last tests call LuaHelp directly to check what
 * scripts can reach and how the game survives those that hang or never end.
 */
#include <signal.h>
#include <sys/wait.h>
#include <unistd.h>

#include "Net/HttpManager.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Matches/Career/CareerMatches.h"
#include "Scenes/Matches/Show/LuaHelp.h"
#include "Scenes/Matches/Show/MatchUtil.h"
#include "Scenes/Matches/Show/ShownTeams.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/base/settings.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

// The model of a mode that reads nothing from the response.
class BareModel : public MatchModel {
 public:
  bool match(Call<> done) { return post(1, {}, done); }
};

// The model of a mode that no other file knows.
class FairModel : public MatchModel {
 public:
  bool match(Call<> done) { return post(1, &FairModel::onMatchCb, done); }

 private:
  // The name and the awards are read first and do not depend on the line-up. The playback is read
  // only if the opponent could be read.
  void onMatchCb(const Json::Value& data) {
    away.nickName = text(data, "defNickName");
    readAwards(list(data, "propList"));
    if (readOpponent(data, "defPlayerList")) readPlayback(data);
  }
};

TEST_F(Launcher, ANewKindOfMatchNeedsOnlyItsStart) {
  // The second entry replaces the match log, so the opponent is also seen with a team name and a
  // score of 0:2 from the response.
  for (const char* score : {"{}", R"({"matchLog":{"atkScore":0,"defScore":2,"defName":"eleven friends","list":[]}})"}) {
    SCOPED_TRACE(score);
    screen = show(make<Layer>());
    // Read again in each round, because the seven gems of the previous round have been added.
    const int gems = user().teamInfo.getGem();
    answer(1, R"({"defNickName":"village","defPlayerList":$eleven,"propList":[{"id":701,"num":7,"type":3}],$playback})",
           score);
    ASSERT_TRUE(MatchCommon::start({.luaTypeName = "fair"}, {screen, Caller::Done{&caller}}, &FairModel::match));
    toCommentary();
    EXPECT_TRUE(shows(user().getClubName()) && shows("village") && shows(model().away.teamName));
    tap("tiaoguo000");
    step(1);
    EXPECT_TRUE(shows("x7"));
    EXPECT_EQ(user().teamInfo.getGem(), gems + 7);
    picture(formatted("result-new-%d.png", model().home.score));
    tap("result jieshu000");
    step(0.2f);
    EXPECT_TRUE(isBack());
  }
}

TEST_F(Launcher, StartingAnotherMatchDropsTheRequestOfTheFirst) {
  // Held responses keep the first request open until the second match starts; otherwise there
  // would be nothing to drop.
  net().hold();
  start("career");
  start("league");
  EXPECT_EQ(HttpManager::getInstance()->openRequests(), 1);
  // The model now belongs to the league, so asking for that of the career gives null.
  EXPECT_FALSE(MatchCommon::getInstance()->model<PlayerCareerPveModel>());
}

TEST_F(Launcher, HowAFailedStartIsReportedDependsOnTheKindOfMatch) {
  using K = MatchKind;
  enum Message { Nothing, Toast, Money, Shortage };
  // Each row gives a kind, the code of the response, how often the caller is called, and what the
  // player sees. Code 305 shows the two sides of coinToo: a toast without it, the money popup with
  // it.
  const struct {
    MatchKind kind;
    int code, calls;
    Message message;
  } kFailures[] = {{{}, 500, 0, Toast},
                   {{}, 302, 0, Toast},
                   {{.failure = K::TextAndCall}, 500, 1, Toast},
                   {{.failure = K::CallAndText}, 500, 1, Toast},
                   {{.failure = K::CallOnly}, 500, 1, Nothing},
                   {{.failure = K::CallOnly}, 0, 1, Nothing},  // code 0 does not count as a shortage
                   {{.calledWith = 4247}, 4247, 1, Toast},
                   {{.calledWith = 4247}, 500, 0, Toast},
                   {{.shortage = 303}, 303, 0, Shortage},
                   {{.moneyPop = OutOfMoneyPop::Matches}, 302, 0, Money},
                   {{.moneyPop = OutOfMoneyPop::Matches}, 305, 0, Toast},
                   {{.moneyPop = OutOfMoneyPop::Grounds, .coinToo = true}, 305, 0, Money}};
  for (const auto& failure : kFailures) {
    // The difference of the addresses is the index of the row, which names it in a failure.
    SCOPED_TRACE(&failure - kFailures);
    screen = show(make<Layer>());
    // Lets the toast of the previous row disappear, as it has the same text.
    step(4);
    caller.calls = 0;
    net().answer("1", formatted(R"({"code":%d,"msg":"no match today","data":{"count":1}})", failure.code));
    MatchCommon::start(failure.kind, {screen, Caller::Done{&caller}}, &BareModel::match);
    step(0.5f);
    Message message = shows("no match today") ? Toast : Nothing;
    // The popups are children of the running scene, and finding one overrides the toast.
    for (const Ref<Node>& child : stage::running()->children())
      message = as<OutOfMoneyPop>(child.get()) ? Money : as<OutOfResPop>(child.get()) ? Shortage : message;
    EXPECT_EQ(message, failure.message);
    EXPECT_EQ(caller.calls, failure.calls);
  }
}

TEST_F(Launcher, GainsOfAMatchCountEvenIfItsScreenHasBeenClosed) {
  answer(1073, launch("career").native, R"({"dropOutList":[{"p":10030203,"l":1,"n":1,"t":1,"i":"77"}]})");
  net().hold();
  start("career");
  // The screen goes while the response is still held, so the gains arrive when nobody is left to
  // call. They must reach the club all the same.
  close();
  net().release();
  step(0.2f);
  // Does not fit into 32 bits, so the amount must stay a 64-bit number all the way from the
  // response.
  EXPECT_EQ(user().teamInfo.getCoin(), 5000000002);
  EXPECT_TRUE(user().playerDic.has(77));
  EXPECT_EQ(caller.calls, 0);
  EXPECT_EQ(stage::depth(), 1);
}

TEST_F(Launcher, NullInAMatchResponseCountsAsAnEmptyList) {
  play("friend", R"({"matchLog":{"atkScore":0,"list":null},"statistics":{"goalList":null}})");
  EXPECT_EQ(model().getCode(), 200);
  EXPECT_EQ(stage::depth(), 2);
}

TEST_F(Launcher, NoClubMeetsItself) {
  startPlayerPveMatch(screen, "", 10024, {});  // the champion of this chapter is the player's club
  step(0.1f);
  const ShownTeams teams(model(), kind(), ShownTeams::Result);
  EXPECT_NE(teams.home.name, teams.away.name);
  EXPECT_NE(teams.home.icon, teams.away.icon);
  // Every scorer must be among the players of the side he scores for, or the result would name
  // someone who did not play.
  for (const Ref<MatchJinqiuVo>& goal : model().statistics->goals) {
    bool plays = false;
    for (auto [place, player] : teams.side(goal->getType() == 1).players)
      plays |= player.getPlayerId() == goal->getPlayerId();
    EXPECT_TRUE(plays) << goal->getPlayerId();
  }
}

TEST_F(Launcher, MatchScriptsCanReadAndChangeTheTeam) {
  // "opponent" gives the size of the team only if both comparisons hold, as "and" returns its last
  // operand. "report" puts two reads into one number, so that the second shows what the first has
  // left.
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
  EXPECT_EQ(scripts.callLuaFunc("eleven"), 11);
  EXPECT_EQ(scripts.callLuaFunc("opponent"), 11);
  MatchUtil::getInstance()->setMatchInfo(1, 2, 3, 4, 5, 0);
  // 4 * 100 + 0 * 10 + 1: the first read gives week 4, the second finds the week cleared to 0, and
  // fromType is still 1.
  EXPECT_EQ(scripts.callLuaFunc("report"), 401);
  const int duels = TipUtil::getInstance()->getDuikangCount();
  scripts.callLuaFunc("card");
  ASSERT_TRUE(user().playerDic.has(77));
  EXPECT_EQ(user().playerDic.at(77)->getLevel(), 1);
  // The call with 3 as its first argument adds no player, unlike the one with 1.
  EXPECT_FALSE(user().playerDic.has(78));
  EXPECT_EQ(TipUtil::getInstance()->getDuikangCount(), duels + 1);
  EXPECT_EQ(scripts.callLuaFunc("goods"), 1);
  EXPECT_EQ(scripts.callLuaFunc("unknown"), 0);
}

TEST_F(Launcher, ScriptsComeFromTheScriptPackageAlone) {
  // The result tells what was loaded: 2 if "stowaway" cannot be found, 1 if it can, and 3 if a
  // main.lua from one of the folders has replaced the script.
  useScript("function story() return pcall(require, 'stowaway') and 1 or 2 end");
  for (const char* folder : {"", "story01/", "story01/Script/"}) {
    files::makeFolder(files::writableDirectory() + folder);
    files::writePath(files::writableDirectory() + folder + "main.lua", "function story() return 3 end");
    files::writePath(files::writableDirectory() + folder + "stowaway.lua", "");
  }
  files::forgetFound();
  EXPECT_EQ(LuaHelp::getInstance()->callLuaFunc("story"), 2);
}

TEST_F(Launcher, MatchScriptsAreMarkedAsOnTrialUntilAMatchHasBegun) {
  // Reads the settings file itself and not the values in memory, since the mark has to outlive a
  // process that is killed.
  const auto isOnTrial = [] {
    const auto file = files::readPath(files::writableDirectory() + settings::kFile);
    return file && file->find("onTrial") != std::string::npos;
  };
  // For "fine" it returns at once. With any other text the pattern tries the 99 optional letters
  // in so many combinations that the search does not end in practice.
  useScript(
      "function enterMatch(text) return text == 'fine' and 1 or"
      " (('a'):rep(99)):find(('a?'):rep(99) .. ('a'):rep(99)) end");
  EXPECT_TRUE(LuaHelp::getInstance()->play("fine"));
  step(1);
  EXPECT_TRUE(isOnTrial()) << "the scripts can still hang in their first frames";
  step(3);
  EXPECT_FALSE(isOnTrial());
  // The hanging script runs in a child process, so the test can go on and watch the file that both
  // share.
  const pid_t child = fork();
  if (child == 0) {
    LuaHelp::getInstance()->play("hangs");
    // Would end the child without the cleanup of the test program, which belongs to the parent.
    _exit(0);
  }
  // Waits up to ten seconds, in steps of a millisecond, for the child to write its mark.
  for (int tries = 0; tries < 10000 && !isOnTrial(); ++tries) usleep(1000);
  // With WNOHANG a result of 0 means that the child is still running, so the script does hang.
  EXPECT_EQ(waitpid(child, nullptr, WNOHANG), 0);
  // SIGKILL cannot be caught, so the child gets no chance to remove the mark. The waitpid that
  // follows collects the ended process.
  kill(child, SIGKILL);
  waitpid(child, nullptr, 0);
  EXPECT_TRUE(isOnTrial()) << "the next start drops them";
}

TEST_F(Launcher, AScriptThatCallsItselfThroughTheGameEnds) {
  useScript("function again() return 1 + LuaHelp:getInstance():callLuaFunc('again', '') end");
  expectWarning("nested calls");
  // Each level adds 1 to the result of the next, and the call that is refused counts as 0, so 50
  // is the number of levels that ran.
  EXPECT_EQ(LuaHelp::getInstance()->callLuaFunc("again"), 50);
}

}  // namespace
