/*
 * Walks through the championship of the clans: its pages, brackets and duels, the batting order,
 * borrowed and lent footballers, and the scores and honours. Each walk sets the clock where the
 * state of a match matters, enters through the clan's main screen and then checks requests, texts
 * and pictures. Results depend on the time of the evening, so a screen is also kept open while the
 * clock leaps ahead. Refused responses show that a screen keeps its last valid state.
 */
#include "Base/Texts.h"
#include "Scenes/Clans/ClanCompetition/ClanBatterLayer.h"
#include "Util/Team/ClanUserData.h"
#include "tests/Scenes/Clans/Clan/clan_fixture.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/driver/night.h"

namespace {

class ClanChampionship : public ClanWalk {
 protected:
  void toChampionship() {
    walkIn();
    press("img_icon");
  }
  // A positive distance leads to the page before and a negative one to the page after.
  void turnPage(float direction) {
    drag("pageview", {direction, 0});
    step(1);
  }
  void tapPage() {
    tapAt(node("pageview")->toWorld({310, 100}));
    step(0.3f);
  }
  void refuse(const char* command) { net().answer(command, R"({"code":500,"msg":"not now"})"); }
  std::string batterName(int place) { return node(formatted("batter %d", place))->find<TextView>("nameLabel")->text(); }
};

TEST_F(ClanChampionship, ThePagesOfTheChampionshipFormARingAndEachOpensItsMatches) {
  toChampionship();
  turnPage(300);
  EXPECT_EQ(node<PageView>("pageview")->current(), 3) << "back from the first to the last";
  tapPage();
  EXPECT_EQ(sent("1717", "type"), "1");
  EXPECT_TRUE(shows("9:/6:"));
  press("level 3");
  EXPECT_TRUE(shows("胜者组第1轮"));
  press("match 1");
  EXPECT_EQ(net().count("1718"), 0) << "one clan is missing";
  // The selected tab follows the response, not the tap: when level 4 is refused, level 3 has to
  // stay selected, because its matches are still the ones shown.
  refuse("1717");
  press("level 4");
  EXPECT_TRUE(node<CheckBox>("level 3")->isSelected());
  EXPECT_FALSE(node<CheckBox>("level 4")->isSelected());
  press("back");

  setTime("2026-03-06 21:00:00");
  tapPage();
  EXPECT_EQ(text("lab_name1"), "星辰联盟-1");
  EXPECT_EQ(text("lab_num"), "<;");
  EXPECT_EQ(node("match4")->find<ImageView>("img_line")->pictureName(), "jbs_line2.png");
  EXPECT_FALSE(node("match3")->find("img_vectory")->isVisible());
  EXPECT_FALSE(node("match13")->find("img_xwyd")->isVisible());
  EXPECT_TRUE(node("match14")->find("img_xwyd")->isVisible()) << "the second finalist is still to be found";
  pressIn("match4", "img_bg");
  // Match 13 lacks a clan, so the tap changes nothing and the score of match 4 stays on screen.
  pressIn("match13", "img_bg");
  EXPECT_EQ(text("lab_num"), "6:9") << "the final lacks a clan";
  press("img_mid");
  EXPECT_EQ(sent("1956", "matchId"), "2");
  EXPECT_FALSE(canTap("btn_gw"));
  press("btn_text_czsx");
  EXPECT_TRUE(says("clanTip6"));
  press("back");
  EXPECT_EQ(text("lab_num"), "6:9");
}

TEST_F(ClanChampionship, ADuelKeepsItsPlayerWhenTheBattingOrderChangesAfterwards) {
  setTime("2026-03-04 20:55:00");
  playAs(Account::Veteran);
  // Asks the server afresh on each call, so that the two comparisons see its present answer.
  const auto first = [this] { return onServer("ask(1718, {matchId = 201}).userMatchList[1].homeTeamName"); };
  const Json::Value seen = first();
  // Exchanges the first two clubs of the order after the duels have been drawn up.
  onServer(
      "local team = ask(1727, {formation = 1}).teamList; ask(1728, {oneUid = team[1].teamUid, twoUid = "
      "team[2].teamUid})");
  EXPECT_EQ(first(), seen);
  // A week later the new order has taken effect. Without this check the test would also pass if
  // the exchange had done nothing.
  setTime("2026-03-11 10:00:00");
  EXPECT_NE(first(), seen);
}

TEST_F(ClanChampionship, ThePlayerInspiresHisClanWithAConfirmationFrom15PercentOnAndWatchesADuel) {
  setTime("2026-03-04 20:25:00");  // after two of the five duels
  toChampionship();
  turnPage(-300);
  tapPage();
  press("match 1");
  EXPECT_TRUE(shows("1;3:"));
  EXPECT_EQ(node("duel 1")->find("atkNameLabel")->color(), (Color{255, 255, 0}));
  press("btn_gw");
  EXPECT_TRUE(says("clanTip1"));
  EXPECT_EQ(text("guwulabel"), "15%");
  press("btn_cf");
  EXPECT_EQ(text("chaofenlabel"), "10%");
  // The first inspiration went out without a question and led to 15%. From there on a question
  // comes first, so the cancelled one leaves the count at the two requests already sent, one from
  // each button.
  press("btn_gw");
  press("cancel");
  EXPECT_EQ(net().count("1719"), 2);
  press("btn_gw");
  press("ok");
  EXPECT_EQ(text("guwulabel"), "20%");

  press("btn_text_czsx");
  EXPECT_EQ(sent("1727", "formation"), "1");
  press("back");
  // The third duel has not been played yet and offers nothing to watch, unlike the second.
  EXPECT_FALSE(node("duel 3")->find("btn")->isVisible());
  // This has to be set before the tap, because the tap already launches the match.
  Launcher::useScript();
  pressIn("duel 2", "btn");
  EXPECT_EQ(sent("1751", "matchId"), "2012");
  EXPECT_TRUE(waitFor("tiaoguo000"));
}

TEST_F(ClanChampionship, ResultsAppearOnMatchNightWhileTheScreenStaysOpen) {
  setTime("2026-03-03 20:05:00");
  toChampionship();
  step(1);
  tapPage();
  EXPECT_EQ(text("lab_num"), "<;");
  // The screen is not reopened, so the result can only come from its own refresh after the match.
  leapTo(*this, "2026-03-03 21:01:20");
  EXPECT_EQ(text("lab_num"), "12:3");
  press("back");

  leapTo(*this, "2026-03-05 20:05:00");
  turnPage(300);
  tapPage();
  press("level 3");
  press("match 1");
  EXPECT_FALSE(node("duel 2")->find("btn")->isVisible());
  leapTo(*this, "2026-03-05 20:31:20");
  EXPECT_TRUE(node("duel 2")->find("btn")->isVisible());
  press("back");
  EXPECT_TRUE(node("match 1")->find("vsImg")->isVisible());
  leapTo(*this, "2026-03-05 21:01:20");
  EXPECT_FALSE(node("match 1")->find("vsImg")->isVisible());

  // The refresh at 21:16 is still under way when the player changes the tab. The delay is lifted
  // before that tap, so the response for level 4 arrives first and the older one afterwards.
  net().setSlow("1717", 30);
  leapTo(*this, "2026-03-05 21:16:20");
  net().setSlow("1717", 0);
  const std::string rows = text("match 1");
  press("level 4");
  EXPECT_EQ(sent("1717", "type"), "4");
  EXPECT_TRUE(node<CheckBox>("level 4")->isSelected());
  const std::string chosen = text("match 1");
  // The rows must differ between the two tabs, or the last check could not tell a late response
  // from the right one.
  EXPECT_NE(chosen, rows);
  step(1);
  EXPECT_EQ(text("match 1"), chosen) << "the response of the tab that the player has left is not shown";
}

TEST_F(ClanChampionship, TheLeaderChangesTheOrderOfTheFiveClubs) {
  toChampionship();
  press("btn2");
  const std::string first = batterName(1), third = batterName(3);
  // The swap with the first partner, the same club, is cancelled.
  for (const char* partner : {"batter 1", "batter 3"}) {
    // The first pass chooses the club itself as its partner, which ends the swap without a
    // request; the second pass sends the single 1728.
    pressIn("batter 1", "tzBtn");
    press("action2");
    pressIn(partner, "tzBtn");
  }
  EXPECT_EQ(net().count("1728"), 1);
  EXPECT_EQ(batterName(1), third);
  EXPECT_EQ(batterName(3), first);
  pressIn("batter 4", "tzBtn");
  press("action1");
  EXPECT_EQ(node("batter 4")->find<ImageView>("posImg")->pictureName(), "clan_mem_type0.png");

  press("btn_text_bz");
  // Five clubs are already ticked, so a sixth is turned down with a tip.
  pressIn("batter 6", "tick");
  EXPECT_TRUE(says("clan_select_tip2"));
  // Two ticks are removed before two are set, which keeps the number at five. The player's own
  // club is ticked last, so it goes to the end of the list that is sent and bats fifth.
  for (const char* row : {"batter 2", "batter 1", "batter 6", "batter 1"}) pressIn(row, "tick");
  press("queding");
  EXPECT_EQ(sent("1984", "lineUpUid"), "1-100302#1-100303#1-100304#1-100305#" + user().getUid());
  ASSERT_TRUE(isOnTop<ClanBatterLayer>());
  EXPECT_EQ(batterName(5), first);
}

TEST_F(ClanChampionship, ASwapOfTwoClubsIsCancelledInAnotherFormation) {
  toChampionship();
  press("btn2");
  pressIn("batter 2", "tzBtn");
  press("action2");
  // The swap is half done when the formation changes. A tap on another club must then open its
  // menu again, not complete a swap between two formations.
  press("btn_right");
  pressIn("batter 2", "tzBtn");
  EXPECT_EQ(net().count("1728"), 0);
  pressIn("batter 3", "tzBtn");
  EXPECT_TRUE(has("action2"));
}

TEST_F(ClanChampionship, TheLeaderChangesTheFormationAndSetsWhoMayMoveUp) {
  toChampionship();
  press("btn2");
  press("baoming");
  EXPECT_TRUE(says("clan_formation_tip4"));
  // The formations form a ring, so going left from the first leads to the sixth.
  press("btn_left");
  EXPECT_TRUE(says("clan_formation_tip1")) << "the sixth is closed";
  press("btn_right");
  press("img_3");
  EXPECT_TRUE(has("emptyLabel"));
  press("baoming");
  press("ok");
  EXPECT_EQ(sent("2006", "formation"), "3");
  EXPECT_FALSE(has("emptyLabel"));

  press("btn_text_bz");
  press("btn_text_zzsz");
  EXPECT_EQ(text("level"), "  70");
  // A level that is too low is raised to 60, where the minus button is off. The later 75 and one
  // step up give the 76 that is stored.
  type("level", "7");
  EXPECT_EQ(text("level"), "  60");
  EXPECT_FALSE(canTap("subBtn"));
  type("level", "75");
  press("addBtn");
  press("confirmBtn");
  EXPECT_EQ(compactJson(onServer("{club.clan.formations[3].joinType, club.clan.formations[3].joinLevel}")), "[1,76]");

  // The choice is sent, but the server turns it down, so opening the settings again has to show
  // the stored 76 and not the refused 0.
  refuse("2163");
  press("btn_text_zzsz");
  press("btn1");
  press("btn4");
  EXPECT_FALSE(canTap("addBtn"));
  press("confirmBtn");
  EXPECT_EQ(sent("2163", "joinType") + "/" + sent("2163", "joinLevel"), "3/0");
  press("btn_text_zzsz");
  EXPECT_EQ(text("level"), "  76") << "a refused change is not kept";
}

TEST_F(ClanChampionship, OnlyAMemberOfAFormationCanOpenHisLineup) {
  toChampionship();
  refuse("1752");
  press("zrgl");
  EXPECT_TRUE(shows("not now"));
  // Removes the player's club from the formation on the server. Going back and in again loads the
  // new state, and the client then turns the player away itself, so 1752 stays at one request.
  onServer("table.remove(club.clan.formations[1].order, 1)");
  press("back");
  press("img_icon");
  press("zrgl");
  EXPECT_TRUE(says("lineup_tip2"));
  EXPECT_EQ(net().count("1752"), 1);
}

TEST_F(ClanChampionship, ThePlayerBorrowsAFootballerAndGivesOneBack) {
  toChampionship();
  press("btn1");
  EXPECT_FALSE(canTap("leftBtn"));
  press("rightBtn");
  EXPECT_EQ(text("label"), "2/3");
  press("slot3");
  EXPECT_FALSE(has("offer 4")) << "another member has him";
  press("offer 5");
  EXPECT_EQ(sent("1723", "indexId") + "/" + sent("1723", "status"), "10030308/1");
  EXPECT_EQ(text("title2"), texts::clanNew("cur_rentin", 3, 3));
  // Borrowing brings the list of offers back to its first page, although the footballer was chosen
  // on the second.
  EXPECT_EQ(text("label"), "1/3");
  pressIn("slot1", "btn");
  EXPECT_EQ(sent("1723", "indexId") + "/" + sent("1723", "status"), "10030610/0");
  EXPECT_EQ(text("title2"), texts::clanNew("cur_rentin", 2, 3));

  refuse("1721");
  press("rightBtn");
  // The page moves on only when its response has come: the second tap asks for page 2 again, where
  // a counter raised by the tap would ask for 3.
  press("rightBtn");
  EXPECT_EQ(sent("1721", "page"), "2") << "a page that did not come is not skipped";
}

TEST_F(ClanChampionship, ThePlayerLendsAFootballerAndTakesHimBack) {
  toChampionship();
  press("btn1");
  press("czqy");
  press("slot3");
  pressIn("player 1", "tick");
  press("queding");
  step(0.5f);
  EXPECT_EQ(text("title"), texts::clanNew("cur_rentout", 3, 4));
  const auto& committed = ClanUserData::getInstance()->corpsTypeDic;
  EXPECT_TRUE(committed.has(sent("1722", "id"))) << "a lent player cannot be used as material";
  press("tongbu");
  EXPECT_TRUE(says("save_ok"));
  // The first slot is emptied three times, since the remaining footballers move up after each
  // return.
  for (int lent = 3; lent > 0; --lent) pressIn("slot1", "btn");
  EXPECT_EQ(text("title"), texts::clanNew("cur_rentout", 0, 4));
  EXPECT_FALSE(canTap("tongbu"));
  constexpr int kInPalace = 16;
  std::vector<int> bonds;
  // Two bonds have to be left, both with the value of the palace. Taking back the footballers lent
  // to the clan must not release those lent elsewhere.
  for (auto [id, bond] : committed) bonds.push_back(bond.value);
  EXPECT_EQ(bonds, std::vector(2, kInPalace)) << "the two that he lends to the palace stay bound";
}

TEST_F(ClanChampionship, TheScoreRecordOpensRankingsAndHonours) {
  toChampionship();
  press("board");
  EXPECT_TRUE(shows("318"));
  EXPECT_TRUE(shows("黄金"));
  EXPECT_EQ(node<SliderView>("slider")->percent(), 72);
  press("sjpm");
  EXPECT_FALSE(has("myRank"));
  press("rightBtn");
  EXPECT_EQ(sent("1726", "formation") + "/" + sent("1726", "type"), "1/2");
  EXPECT_EQ(text("myRank"), texts::clanNew("my_rank", 2));
  EXPECT_EQ(node("clan 2")->find("name")->color(), (Color{255, 127, 0}));
  press("closeBtn");

  press("btn_text_zdry");
  EXPECT_EQ(sent("2162", "curSeason"), "-1");
  EXPECT_FALSE(has("right_arrow"));
  // Three steps back lead from the current season, the fourth, to the first, where the left arrow
  // disappears.
  for (int season = 4; season > 1; --season) press("left_arrow");
  EXPECT_FALSE(has("left_arrow"));
  refuse("2162");
  press("right_arrow");
  // The season ahead was refused, so the title must still name the one whose honours are shown.
  EXPECT_EQ(text("title"), texts::clanNew("clan_season_num", 1));
  pressIn("honoured 1", "img_icon");
  EXPECT_EQ(node("member 2")->find<ImageView>("posImg")->pictureName(), "clan_mem_type0.png");
  EXPECT_EQ(node("member 3")->find<ImageView>("posImg")->pictureName(), "clan_mem_type3.png");
}

}  // namespace
