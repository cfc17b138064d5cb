/*
 * Walks through the cross-server championship: the hub, its qualifying, group, knock-out and final
 * stages, the ranking of past seasons and the awards. Some tests play against the sample server
 * and compare what is shown before and after a choice, others fix the reply to one command and
 * enter the screen again to have it read. Request counts matter as much as texts, because they
 * tell whether a page loaded, polled or reused what it had. The clock and the club's state on the
 * server decide which stage is met, so they are set before the screen is opened.
 */
#include "Base/Texts.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Leagues/CrossServer/CrossServerAward.h"
#include "Scenes/Leagues/CrossServer/CrossServerJuesaiLayer.h"
#include "Scenes/Leagues/CrossServer/CrossServerLayer.h"
#include "Scenes/Leagues/CrossServer/CrossServerRankPop.h"
#include "Scenes/Leagues/CrossServer/CrossServerRuweiLayer.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Leagues/Competition/competition_fixture.h"

namespace {

struct CrossServerWalk : CompetitionTest {
  // Leaves and enters the same node, so the screen loads again but keeps its children and fields.
  // This is what reveals a sign that is added twice or not taken away.
  void enterAgain(Node& screen) {
    screen.onExit();
    screen.onEnter();
    step(0.2f);
  }
  void swipe(float delta, float seconds) {
    // The swipe is centred on x = 200 of the ranking: a delta of 200 runs from 100 to 300, a delta
    // of -200 from 300 to 100.
    dragAt(node("ranking")->toWorld({200 - delta / 2, 250}), {delta, 0}, seconds);
    step(1);
  }
};

TEST_F(CrossServerWalk, ThePlayerViewsAnotherGroupSavesHisLineupAndOpensAnEarlierSeason) {
  walkIn("cs001", "");
  EXPECT_EQ(text("state"), "当前状态：已晋级淘汰赛");
  EXPECT_EQ(node("present stage")->position(), node("taotai")->position());
  press("xiaozu");
  EXPECT_EQ(text("group title"), "小组赛A组");
  EXPECT_TRUE(fixtures()[0].own);
  press("jfb");
  // Kept to prove that the table has changed after another group is chosen, since its contents
  // come from the sample server and are not spelled out here.
  const std::string table = text("table");
  EXPECT_TRUE(shows(user().teamInfo.getTeamName() + " S1"));
  press("groups");
  // The wheel has rows of 44 units. A drag of 2.2 rows settles on the nearest one, two further on,
  // which leads from group 1 to group 3.
  turnWheel(2.2f);
  EXPECT_EQ(sentNumber("1332", "group"), 3);
  EXPECT_TRUE(shows("小组赛C组"));
  EXPECT_NE(text("table"), table);
  press("sc");
  // A copy, because fixtures() returns a reference into the list node, which need not outlive the
  // visit to the match.
  const Fixture first = fixtures()[0];
  EXPECT_FALSE(first.own);
  tap("replay");
  watchMatchAndLeave("groups");
  EXPECT_EQ(sentNumber("1337", "matchId"), first.matchId);
  EXPECT_EQ(MatchCommon::getInstance()->model()->home.score, first.home.score);
  // One request for the first group and one for the third. Coming back from the replay must not
  // load the group again.
  EXPECT_EQ(net().count("1332"), 2);
  press("back");
  EXPECT_EQ(net().count("1336"), 2);

  press("taotai");
  const std::string upper = text("bracket");
  press("groups");
  turnWheel(0.9f);
  EXPECT_EQ(sentNumber("1333", "group"), 2);
  EXPECT_NE(text("bracket"), upper);
  press("back");

  press("tbzr");
  press("bczr");
  EXPECT_EQ(std::pair(net().count("1338"), net().count("1339")), std::pair(1, 1));
  EXPECT_TRUE(shows(texts::lineup("saveOk")));
  press("back");
  press("awards");
  EXPECT_TRUE(shows("季军"));
  press("back");

  press("btn_text_wzb");
  const std::string third = text("ranking");
  EXPECT_EQ(text("season"), ";3<");
  EXPECT_FALSE(has("later"));
  // Season 3 is the latest here, so there is no later one. Two steps back reach season 1, where
  // the button for earlier seasons goes away.
  press("earlier");
  EXPECT_EQ(sentNumber("1330", "fall"), 2);
  EXPECT_NE(text("ranking"), third);
  press("earlier");
  EXPECT_TRUE(has("later") && !has("earlier"));
  // A tap beside the pop closes it, which uncovers the hub's button for the rules.
  tapAt({5, 5});
  press("rules");
  EXPECT_TRUE(shows("入围赛"));
}

TEST_F(CrossServerWalk, EachStageIsReloadedWhileItsMatchesArePlayed) {
  const struct {
    const char *stage, *command;
    // The minute after 19:00 at which the tick is expected to reload the stage.
    int minute;
  } stages[] = {{"xiaozu", "1332", 0}, {"xiaozu", "1332", 45}, {"taotai", "1333", 15}, {"juesai", "1334", 30}};
  walkIn("cs001", "");
  for (const auto& [stage, command, minute] : stages) {
    // Each round first goes back to 18:50, before the matches. The stage is opened then, so its
    // own first request is already in the count when the tick at 19 o'clock adds exactly one.
    tickAt(18, 50, 0);
    press(stage);
    const int requestsBefore = net().count(command);
    tickAt(19, minute, 20);
    EXPECT_EQ(net().count(command), requestsBefore + 1) << stage;
    press("back");
  }
}

TEST_F(CrossServerWalk, AfterTheFinalTheHubNamesTheChampion) {
  setTime("2026-03-06 20:00:00");
  walkIn("cs001", "");
  EXPECT_EQ(text("state"), "当前状态：已夺得本届冠军");
}

TEST_F(CrossServerWalk, TheHubShowsTheStateOfTheLatestResponse) {
  // Set to something other than the coming reply, so that the 0 read below can only stem from the
  // response.
  TipUtil::getInstance()->setCrossServerStatus(1);
  answerWith("1336", R"({"matchStatus":0})");
  auto* hub = show(make<CrossServerLayer>());
  step(0.2f);
  EXPECT_EQ(TipUtil::getInstance()->getCrossServerStatus(), 0);
  press("ruwei");
  EXPECT_TRUE(shows("本届比赛尚未开始"));
  // Before the season starts the button answers with a message alone and sends no request for the
  // qualifying round.
  EXPECT_FALSE(has("present stage") || shows("当前状态") || net().count("1331"));

  answerWith("1336", R"({"matchStatus":5})");
  enterAgain(*hub);
  // Entered twice on purpose: the second reply with the same status must not add a second sign.
  enterAgain(*hub);
  EXPECT_EQ(find("settling").size(), 1u);
  EXPECT_FALSE(has("ruwei") || has("tbzr"));

  answerWith("1336", R"({"matchStatus":2,"kuafuStatus":-1,"fall":1})");
  enterAgain(*hub);
  EXPECT_FALSE(has("settling") || canTap("tbzr"));
  EXPECT_EQ(text("state"), "当前状态：未获得参赛资格");
  press("btn_text_wzb");
  EXPECT_EQ(sentNumber("1330", "fall"), 1);
}

TEST_F(CrossServerWalk, TheQualifyingRoundIsPolledWhileItRunsEvenAfterAFailure) {
  // The status also serves as the week of the one match in the list. The reply leaves out the home
  // club and its score, which have to show as a bye and as 0.
  const auto answer = [&](int status) {
    answerWith("1331", formatted(R"({"matchStatus":%d,"dayTime":"周一","matchList":[{"kuafuWeek":%d,"visitingName":"乙",
        "visitingSid":3,"visitingUid":"3-9","visitingScore":2}]})",
                                 status, status));
  };
  user().crossServerChampionDic.set("3-9", make<Box<int>>(1));
  answer(1);
  auto* page = show(make<CrossServerRuweiLayer>());
  step(59);
  EXPECT_EQ(node("乙 S3")->color(), kChampionColor);
  EXPECT_TRUE(shows("轮空") && shows("0:2"));
  EXPECT_EQ(net().count("1331"), 1);
  // This reply has no match list and counts as a data error, but the page must keep polling after
  // it.
  answerWith("1331", R"({"matchStatus":2})");
  step(2);
  EXPECT_TRUE(shows("data error") && shows("每分钟更新"));
  answer(2);
  step(125);
  // The first request and the one after a minute make two. The 125 seconds that follow the proper
  // reply with status 2 may add only one more.
  EXPECT_EQ(net().count("1331"), 3);

  const struct {
    int status;
    const char *message, *footnote, *week;
  } cases[] = {{0, "入围赛将于周一开始", "", "第2轮"},
               {6, "", "很遗憾，你的球队未能晋级", "第6轮"},
               {-1, "", "很遗憾，你的球队未能晋级", "第6轮"},
               {4, "你的球队未获得本届参赛资格", "", "第6轮"}};
  // The page is not rebuilt between the cases, and the round shown need not be the status sent: 0
  // expects round 2, while -1 and 4 expect round 6. Keep the order of the table.
  for (const auto& one : cases) {
    answer(one.status);
    enterAgain(*page);
    EXPECT_EQ(text("message"), one.message);
    EXPECT_EQ(text("footnote"), one.footnote);
    EXPECT_TRUE(shows(one.week)) << one.status;
  }
}

TEST_F(CrossServerWalk, TheFinalShowsItsChampionAndCanBeReplayedOnlyOncePlayed) {
  const auto answer = [&](int home, int away, const char* second = R"(,"matchvo2":null)") {
    answerWith("1334", formatted(R"({"matchvo1":{"matchId":77,"homeName":"甲","homeSid":12,"visitingName":"乙",
        "homeScore":%d,"visitingScore":%d}%s})",
                                 home, away, second));
  };
  // Without the key for the second match the reply is rejected as a whole, whereas a null there,
  // the default, is accepted and means that no clubs are known.
  answer(2, 1, "");
  auto* page = show(make<CrossServerJuesaiLayer>());
  step(0.2f);
  EXPECT_TRUE(shows("data error") && !shows("甲"));

  const struct {
    int home, away;
    const char *score, *winner;
  } cases[] = {{0, 0, "未开赛", "虚位以待"}, {1, 1, "1:1", "乙"}, {2, 1, "2:1", "甲"}};
  // A score of 0:0 stands for a final not yet played. A draw of 1:1 goes to the away club, though
  // neither side is then marked as having won.
  for (const auto& one : cases) {
    answer(one.home, one.away);
    enterAgain(*page);
    EXPECT_EQ(text("score"), one.score);
    EXPECT_EQ(text("winner"), one.winner);
    EXPECT_EQ(std::tuple(has("champion light"), canTap("replay"), has("home won"), has("away won")),
              std::tuple(one.home > 0, one.home > 0, one.home > one.away, false));
  }
  EXPECT_TRUE(shows("S12") && !shows("S0"));
  EXPECT_EQ(find("no club").size(), 2u);
  // Refused, so that the request can be checked without leaving for the match.
  net().trouble("1337", TestNet::Trouble::Refused);
  press("replay");
  EXPECT_EQ(sentNumber("1337", "matchId"), 77);
}

TEST_F(CrossServerWalk, OnlyALongAndQuickSwipeChangesTheSeasonAndAFailureKeepsTheRows) {
  show(make<Layer>());
  CrossServerRankPop::show(3);
  step(0.2f);
  const struct {
    float delta, seconds;
    const char* season;
  } cases[] = {{120, 0.5f, ";3<"}, {200, 3, ";3<"}, {-200, 0.5f, ";3<"}, {200, 0.5f, ";2<"}, {-200, 0.5f, ";3<"}};
  // 120 units are too short and three seconds too slow. The first quick swipe to the left changes
  // nothing as season 3 is the latest; the same swipe works once season 2 is shown.
  for (const auto& one : cases) {
    swipe(one.delta, one.seconds);
    EXPECT_EQ(text("season"), one.season) << one.delta << " in " << one.seconds;
    EXPECT_EQ(node("ranking")->position().x, -200);
  }
  // The opening, the step to season 2 and the step back: the three swipes without effect sent
  // nothing.
  EXPECT_EQ(net().count("1330"), 3);
  const std::string rows = text("ranking");
  net().trouble("1330", TestNet::Trouble::Refused);
  swipe(200, 0.5f);
  EXPECT_EQ(net().count("1330"), 4);
  EXPECT_EQ(std::pair(text("season"), text("ranking")), std::pair(std::string(";3<"), rows));
}

TEST_F(CrossServerWalk, ANewClubEntersInTheSeasonAfterItHasReachedTheHighestLeague) {
  const auto takesPart = [this] { return onServer("ask(1336).kuafuStatus").asInt() >= 0; };
  const auto champion = [this](int season) {
    return onServer(formatted("ask(1330, {fall = %d}).rankList[1].teamName", season));
  };
  playAs(Account::Newcomer, "club.league.level = 2");
  setTime("2026-03-09 10:00:00");
  EXPECT_FALSE(takesPart());
  // Reaching the highest league in mid-season does not admit the club at once. It takes part from
  // the next season, two weeks later, and the champion of season 4 must stay the same through all
  // of this.
  onServer("club.league.level = 1");
  EXPECT_FALSE(takesPart());
  const Json::Value first = champion(4);
  setTime("2026-03-23 10:00:00");
  EXPECT_TRUE(takesPart());
  EXPECT_NE(champion(5), onServer("club.teamName"));
  setTime("2026-04-06 10:00:00");
  EXPECT_EQ(champion(6), onServer("club.teamName"));
  EXPECT_EQ(champion(4), first);
  EXPECT_GT(onServer("#club.mailGoods[1335]").asInt(), 0);
}

TEST_F(CrossServerWalk, SeasonsAndAwardsHaveTheRightNumbersAndPictures) {
  // The numerals are built as in Chinese: ":" is the ten and "=" the hundred. So 12 is ten and
  // two, without a leading one, 20 is two tens, 105 keeps a 0 for the missing tens, and 110 does
  // write the one before the ten.
  for (const auto& [season, signs] :
       {std::pair(1, ";1<"), {10, ";:<"}, {12, ";:2<"}, {20, ";2:<"}, {100, ";1=<"}, {105, ";1=05<"}, {110, ";1=1:<"}})
    EXPECT_EQ(CrossServerRankPop::numeral(season), signs);
  show(make<Layer>());
  for (const auto& [level, shown] :
       {std::pair(0, "|"), {3, "季军|ls_cup3.png"}, {4, "第四名|kf_award4.png"}, {9, "入围赛|kf_award4.png"}})
    EXPECT_EQ(CrossServerAward::band(level).title + "|" + CrossServerAward::band(level).picture, shown);
}

}  // namespace
