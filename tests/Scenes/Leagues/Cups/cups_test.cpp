/*
 * Follows a player from the hub of matches into the association, champions and alliance cups,
 * their statistics and their honours. Most tests enter through enterHub, which fixes the time of
 * day and the account, and then move between stages with tabs and the group wheel. What a page
 * shows is compared with a fixture or text remembered from earlier in the walk, and the counts of
 * requests tell which moves may load and which must reuse a response. The finals and the honours
 * use fixed replies instead, to reach draws, unplayed matches and empty lists.
 */
#include "Scenes/Leagues/Cups/CupMatchHistoryPop.h"
#include "Scenes/Leagues/Cups/CupRankLayer.h"
#include "Scenes/Leagues/Cups/MatchCupGuanjunHome.h"
#include "Scenes/Leagues/Cups/MatchCupLianmengHome.h"
#include "Scenes/Leagues/Cups/MatchCupZuxieLayer.h"
#include "Scenes/Matches/Show/MatchUtil.h"
#include "tests/Scenes/Leagues/Competition/competition_fixture.h"
#include "tests/driver/night.h"

namespace {

using CupsWalk = CompetitionTest;

TEST_F(CupsWalk, TheAssociationCupOpensAtItsPresentStageAndLoadsTheChosenGroups) {
  enterHub();
  // Copied while the hub is shown, as the cup page that opens next is checked against this very
  // match.
  const Fixture today = fixtures()[0];
  press("cup_zx_1t");
  EXPECT_EQ(sentNumber("1193", "cupGroup"), 9);
  EXPECT_EQ(text("group title"), "复赛A组");
  EXPECT_EQ(node("tie 5")->find("leg 1")->shownText(), formatted("%d:%d", today.home.score, today.away.score));
  EXPECT_NE(text("tie 5").find(today.away.name), std::string::npos);

  press("groups");
  // A drag of 1.2 rows settles one row on. The number sent belongs to the group's seat and not to
  // its row, hence 7 for the second row.
  turnWheel(1.2f);
  EXPECT_EQ(sentNumber("1193", "cupGroup"), 7) << "the group in the seat b1";
  EXPECT_EQ(text("group title"), "复赛B组");
  press("zuxie1");
  EXPECT_EQ(text("group title"), "预赛b1组");
  press("zuxie0");
  press("groups");
  turnWheel(1.2f);
  EXPECT_EQ(text("group title"), "资格赛b2组");
  ASSERT_EQ(fixtures().size(), 8u);
  EXPECT_EQ(fixtures()[0].stage, (Fixture::Stage{2, 10, 1, 0, 13}));
  press("groups");
  press("zuxie3");
  EXPECT_EQ(text("group title"), "决赛圈");
  EXPECT_FALSE(has("groups"));

  // From here the counts cover the awards, the timed reload and the replay, but not the groups
  // chosen above.
  net().forget();
  press("btn_text_jl");
  press("back");
  EXPECT_EQ(std::pair(net().count("1194"), net().count("1193")), std::pair(1, 0));
  tickAt(11, 15, 20);
  // A second later the page must not ask again: both ticks together make one request.
  tickAt(11, 15, 21);
  EXPECT_EQ(net().count("1193"), 1);

  press("zuxie0");
  const Fixture first = fixtures()[0];
  tap("replay");
  watchMatchAndLeave("zuxie0");
  EXPECT_EQ(MatchCommon::getInstance()->model()->away.score, first.away.score);
  // The timed reload was the first, so the tab, the replay and the way back may cost just one
  // more.
  EXPECT_EQ(net().count("1193"), 2);
}

TEST_F(CupsWalk, OneButtonSwitchesBetweenTheStagesOfTheChampionsCup) {
  enterHub();
  const Fixture today = fixtures()[2];
  press("cup_gj_1t");
  EXPECT_EQ(text("group title"), "小组赛A组");
  press("sc");
  EXPECT_EQ(fixtures()[0].id, today.id);
  press("preview");
  EXPECT_EQ(std::pair(sentNumber("1647", "matchType"), sentNumber("1647", "matchId")), std::pair(3, today.id));
  press("btn");
  press("week 2");
  press("groups");
  turnWheel(2.2f);
  EXPECT_EQ(fixtures()[0].stage, (Fixture::Stage{3, 3, 2, 0, 13}));

  // The group stage offers neither of these two buttons. They appear while the knock-out or the
  // qualifying stage is shown, so the order of the presses below matters.
  EXPECT_FALSE(has("zige") || has("xiaozu"));
  press("taotai");
  EXPECT_TRUE(has("bracket") && !has("fixtures"));
  press("zige");
  EXPECT_EQ(fixtures().size(), 8u);
  press("chamzige2");
  ASSERT_EQ(fixtures().size(), 4u);
  EXPECT_EQ(fixtures()[0].stage, (Fixture::Stage{3, 0, 19, 0, 13}));
  EXPECT_EQ(find("lost").size(), 4u);
  press("xiaozu");
  // The group chosen on the wheel is still the third one after the detour through the other
  // stages.
  EXPECT_EQ(text("group title"), "小组赛C组");
  press("btn_text_jl");
  press("back");
  EXPECT_EQ(std::pair(net().count("1196"), net().count("1198")), std::pair(2, 1));
}

TEST_F(CupsWalk, TheChampionsCupOpensAtTheTabOfItsStageAndShowsBothHalves) {
  enterHub("", Account::Veteran);
  press("cup_gj_1t");
  EXPECT_EQ(text("replay"), "未开赛");
  press("chamjuesai");
  const std::string own = user().teamInfo.getTeamName();
  EXPECT_EQ(text("tie 8"), own);
  press("groups");
  turnWheel(0.9f);
  EXPECT_NE(text("tie 8"), own);
  // Both halves come from the one response, so turning the wheel here sends nothing.
  EXPECT_EQ(net().count("1196"), 1);

  // The wish opens the page directly at a half: 3 stands for the half in which the own club is in
  // place 8, 2 for the other.
  for (const auto& [finalGroup, upper] : {std::pair(2, false), {3, true}}) {
    show(make<MatchCupGuanjunHome>(ChampionsCupWish{2, 1, 9, finalGroup, 1}));
    step(0.2f);
    EXPECT_EQ(text("tie 8") == own, upper);
  }
  show(make<MatchCupGuanjunHome>(ChampionsCupWish{4, 1, 15, 0, 1}));
  step(0.2f);
  EXPECT_EQ(fixtures().size(), 4u);
  // Levels 7 and 13 both belong to week 6, while 0 and 14, at either end, fall back to week 1.
  for (const auto& [level, week] : {std::pair(0, 1), {4, 4}, {7, 6}, {13, 6}, {14, 1}})
    EXPECT_EQ(MatchCupGuanjunMain::weekOf(level), week);
}

TEST_F(CupsWalk, TheAllianceCupLoadsTheChosenHalfAndKeepsItsBracketAfterAFailure) {
  enterHub();
  press("cup_lm_1t");
  EXPECT_TRUE(has("leg 2"));
  const std::string upper = text("bracket");
  press("groups");
  net().trouble("1314", TestNet::Trouble::Refused);
  turnWheel(0.9f);
  EXPECT_EQ(text("bracket"), upper);
  // After the refusal the wheel must turn back to the first row, or it would name a half other
  // than the one still shown.
  EXPECT_EQ(node<ScrollView>("group wheel")->percent(), 0);
  net().trouble("1314", TestNet::Trouble::None);
  turnWheel(0.9f);
  EXPECT_EQ(sentNumber("1314", "cupGroup"), 9);
  EXPECT_NE(text("bracket"), upper);

  press("taotaisai");
  EXPECT_FALSE(has("leg 2"));
  press("groups");
  // A negative number of rows turns the wheel the other way, here two rows.
  turnWheel(-2.2f);
  EXPECT_EQ(sentNumber("1314", "cupGroup"), 7);
  EXPECT_TRUE(shows("b3"));
  press("btn_text_jl");
  press("back");
  // The opening, the refused turn and the two that succeeded make four. The tab in between loads
  // nothing.
  EXPECT_EQ(std::pair(net().count("1314"), net().count("1315")), std::pair(4, 1));
}

TEST_F(CupsWalk, ATapOnAClubInTheBracketPreviewsItsTie) {
  enterHub();
  press("cup_lm_1t");
  const std::string tie = text("tie 6");
  pressIn("tie 6", "away");
  // Has to stop the test if both names are empty, because any text starts and ends with an empty
  // one.
  ASSERT_NE(text("name1"), text("name2"));
  EXPECT_TRUE(tie.starts_with(text("name1")) && tie.ends_with(text("name2"))) << tie;
}

TEST_F(CupsWalk, AFinalShowsItsWinnerAndTheEmblemPreviewsTheRunnerUp) {
  const struct {
    int home, away;
    const char *score, *winner, *previewed;
  } cases[] = {{2, 1, "2 : 1", "甲", "1-2"}, {1, 1, "1 : 1", "乙", "1-1"}, {0, 0, "未开赛", "冠军虚位以待", ""}};
  for (const auto& one : cases) {
    answerWith("1314",
               formatted(R"({"pfMatch":{},"finalMatch":{},"matchvo":{"matchId":77,"homeName":"甲","homeUid":"1-1",
        "homeIcon":20101,"homeScore":%d,"visitingName":"乙","visitingUid":"1-2","visitingScore":%d}})",
                         one.home, one.away));
    show(make<MatchCupLianmengHome>(AllianceCupWish{3, 1}));
    step(0.5f);
    // The first character of the expected uid: the empty text of the unplayed final gives false,
    // and the rest of the round is then skipped.
    const bool decided = *one.previewed;
    EXPECT_EQ(text("replay"), one.score);
    EXPECT_EQ(text("winner"), one.winner);
    EXPECT_EQ(std::tuple(has("champion light"), canTap("replay"), canTap("emblem")),
              std::tuple(decided, decided, decided));
    EXPECT_FALSE(canTap("away")) << "this club has no emblem";
    if (!decided) continue;
    EXPECT_GT(node("champion light")->rotation(), 0);
    // The runner-up stands on the right if the home club has won, otherwise on the left. At 1:1
    // the away club wins, so the emblem previews the home club with the uid 1-1.
    EXPECT_EQ(node("runner-up")->position().x > 0, one.home > one.away);
    net().forget();
    answerWith("1691", "{}");
    tap("emblem");
    step(0.5f);
    EXPECT_EQ(::text(net().last("1691"), "matchUid"), one.previewed);
    press("btn");
    // The refusal keeps the final on screen, where only the request for the replay is of interest.
    net().trouble("1104", TestNet::Trouble::Refused);
    press("replay");
    EXPECT_EQ(sentNumber("1104", "matchId"), 77);
  }
}

TEST_F(CupsWalk, TheHubNamesTheChampionOnTheEveningOfTheFinal) {
  playAs(Account::Manager);
  const char* status = "ask(1195).championCupStatus";
  leapTo(*this, "2026-03-12 19:50:00");
  EXPECT_EQ(onServer(status), 1);
  leapTo(*this, "2026-03-12 20:10:00");
  EXPECT_EQ(onServer(status), 3);
}

TEST_F(CupsWalk, TheStatisticsFollowTheTabAndTheChosenCompetition) {
  enterHub("club.league = {level = 3, group = 2}");
  press("cup_rank_1t");
  EXPECT_EQ(sentNumber("1350", "matchType"), 0);
  EXPECT_EQ(text("competition"), "乙级联赛");
  EXPECT_EQ(node("own line")->find("rankLabel")->shownText(), "3");
  EXPECT_NE(node("row 1")->find("playerName")->shownText(), "");
  EXPECT_EQ(node("row 4")->find("jinqiu")->color(), colors::white);
  EXPECT_EQ(node("row 5")->find("jinqiu")->color(), colors::black);

  press("competition");
  EXPECT_TRUE(node<CheckBox>("competition 3")->isSelected());
  press("zgb");
  EXPECT_FALSE(has("competition 3"));
  EXPECT_EQ(node<ImageView>("heading")->pictureName(), "cup_rank_info_panel2.png");
  // Switching the tab shows other columns of the response already loaded.
  EXPECT_EQ(net().count("1350"), 1);

  const std::string rows = text("ranking");
  // First a refusal, which must leave both the name and the rows of the old competition, then the
  // same choice with a working server.
  for (const auto& [trouble, named] :
       {std::pair(TestNet::Trouble::Refused, "乙级联赛"), {TestNet::Trouble::None, "联盟杯"}}) {
    net().trouble("1350", trouble);
    press("competition");
    press("competition 7");
    EXPECT_EQ(text("competition"), named);
    EXPECT_EQ(text("ranking") == rows, trouble == TestNet::Trouble::Refused);
  }
  EXPECT_EQ(node("own line")->find("rankLabel")->shownText(), "未上榜");

  press("history");
  // The type follows the second tab, which is still open, and the match type is the competition
  // chosen last.
  EXPECT_EQ(std::pair(sentNumber("1351", "type"), sentNumber("1351", "matchType")), std::pair(2, 7));
  // Unlike the other pops here, the history stays open after a tap beside it and closes by its
  // button.
  tapAt({5, 5});
  EXPECT_TRUE(shows("140"));
  press("signinclose");
  EXPECT_FALSE(shows("140"));
}

TEST_F(CupsWalk, TheHubShowsHonoursAndRules) {
  enterHub();
  // One list for each case: a champion with a server, one without, whose name must then carry no
  // server suffix, and an empty list.
  answerWith("1133",
             R"({"rankList":[{"teamName":"abc","serverId":7}],"faCupList":[{"teamName":"def"}],"chamCupList":[]})");
  press("btn_text_rongyu");
  EXPECT_TRUE(shows("abc_S7"));
  // The first tab is the one shown, so it cannot be tapped.
  EXPECT_FALSE(canTap("cup_title1") || has("no seasons"));
  press("cup_title2");
  EXPECT_TRUE(shows("def") && !shows("_S"));
  press("cup_title3");
  EXPECT_TRUE(has("no seasons"));
  tapAt({5, 5});
  EXPECT_FALSE(has("cup_title1"));
  press("gz000_1t");
  EXPECT_FALSE(canTap("zrgl"));
  tapAt({5, 5});
  EXPECT_TRUE(canTap("zrgl"));
}

}  // namespace
