/*
 * Tests the draws of honour players from both pools, with their coupons, prices, weekly limits,
 * lucky prize and wishes. Most tests prepare the club with a script, open the draw screen and
 * compare the requests with the server's state. Those about the odds ask the server directly, and
 * the last one builds the lists from rows without any screen. In the requests jackpotType names
 * the pool, while drawType is 1 for one draw and 2 for ten.
 */
#include "Scenes/Cards/HonourRecruit/Jackpot.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

class HonourDraws : public HomeTest {
 protected:
  // The script runs on the server before the screens open, so they load the prepared state.
  void open(const std::string& prepare = "") {
    playAs(Account::Veteran, prepare);
    openHome();
    press("zhaomu_icon");
    scrollTo("honour draws", "draws");
    user().teamInfo.setLevel(75);
    press("honour draws");
  }
  float pace() const override { return 2; }
  void drawTenAgain() {
    press("zaichou");  // ends the reveal
    press("zaichou");
  }
  static std::vector<int> ids(const jackpot::Players& players) {
    std::vector<int> found;
    for (const auto& player : players) found.push_back(player->getPlayerId());
    return found;
  }
};

TEST_F(HonourDraws, AnHonourPlayerIsDrawnAndThenAnother) {
  open();
  const int owned = onServer("#list(club.honourPlayers)").asInt();
  EXPECT_EQ(net().count("2205"), 1) << "the limited pool has sent no request";
  press("oneBtn");
  press("Button_3");
  // Both fields are joined into one text: pool 1 and a single draw give "11".
  EXPECT_EQ(sent("2209", "jackpotType") + sent("2209", "drawType"), "11");
  EXPECT_EQ(user().getHpSyncFlag(), 1);
  press("zaichou");
  press("Button_3");
  press("back");
  EXPECT_EQ(net().count("1036"), 0);
  EXPECT_EQ(onServer("#list(club.honourPlayers)").asInt(), owned + 2);
  // This pool has 200 draws in a full week, and two have been made.
  EXPECT_EQ(text("draws left"), "198");
  EXPECT_EQ(user().teamInfo.getDiamond(), onServer("club.diamond").asInt());
  EXPECT_EQ(text("jinduLa"), "30/40");
}

TEST_F(HonourDraws, ATapOnAPoolThatIsNotLoadedLoadsItAgain) {
  // Only the first load fails. The first tap then has to load the pool instead of claiming that no
  // draws are left, and the second tap draws.
  net().troubleOnce("2205", TestNet::Trouble::Refused);
  open();
  press("oneBtn");
  EXPECT_FALSE(shows("次数不够"));
  press("oneBtn");
  press("Button_3");
  EXPECT_EQ(net().count("2209"), 1);
}

TEST_F(HonourDraws, DrawsUseCouponsFirstAndAShortageOpensTheRecharge) {
  open("club.bag[1135] = 3; club.bag[1149] = 0");
  press("ryxdzm");
  EXPECT_EQ(text("oneBtn tickets"), "1");
  // Three coupons pay for one draw but do not lower the price of ten, which is the same 270 that
  // the next test meets with no coupons left.
  EXPECT_EQ(text("tenBtn price"), "270");
  EXPECT_FALSE(has("oneBtn price") || has("tenBtn tickets"));
  press("oneBtn");
  EXPECT_EQ(sent("2209", "jackpotType"), "2");
  press("back");
  press("tenBtn");
  press("ok");
  // The coupons arrive on the server while another screen is open. The next tap draws ten at once
  // only if the return has loaded the new number.
  onServer("club.bag[1135] = 10");
  press("back");
  press("tenBtn");
  EXPECT_EQ(net().count("2209"), 2);
  EXPECT_EQ(sent("2209", "drawType"), "2");
}

TEST_F(HonourDraws, AfterTheLastCouponLegendPointsAreOnlySpentAfterAQuestion) {
  for (const bool isLoaded : {true, false}) {
    SCOPED_TRACE(isLoaded);
    open("club.bag[1135] = 20; club.bag[1149] = 900");
    press("ryxdzm");
    // The loop runs twice on the same net, so the old requests are dropped to let each round count
    // from zero.
    net().forget();
    press("tenBtn");
    // This refusal lasts until it is lifted below. Without a loaded pool the price is unknown, so
    // there is neither a question nor a draw.
    if (!isLoaded) net().trouble("2205", TestNet::Trouble::Refused);
    drawTenAgain();
    EXPECT_EQ(net().count("2209"), 2);
    // Twenty coupons cover the first two requests of ten. The third would cost legend points and
    // has to wait for an answer.
    drawTenAgain();
    EXPECT_EQ(net().count("2209"), 2);
    EXPECT_EQ(shows("花费 270 传奇点"), isLoaded);
    net().trouble("2205", TestNet::Trouble::None);
    if (!isLoaded) continue;
    press("ok");
    // The points suffice for both paid requests, 2 x 270 = 540 of 900, and the second one is sent
    // without a question.
    drawTenAgain();
    EXPECT_EQ(net().count("2209"), 4) << "the player knows the price by now";
  }
}

TEST_F(HonourDraws, TenDrawsNeedTenLeftAndTheServerDecidesWhetherTheHintIsShown) {
  open("club.honourRecruit.left[1] = 9; club.honourRecruit.knowsWishes = false");
  EXPECT_TRUE(has("speech"));
  // At most two taps are made, and they stop as soon as the hint has gone, so that no tap reaches
  // the screen behind it.
  for (int taps = 0; taps < 2 && has("speech"); ++taps) tapAt({320, 700}), step(1);
  tap("tenBtn");
  step(0.3f);
  EXPECT_TRUE(shows("次数不够"));
  EXPECT_FALSE(has("Button_3"));
}

TEST_F(HonourDraws, AnEmptyPoolIsFullAgainOnMonday) {
  // The clock goes from Sunday evening to Monday morning while the screen stays open. Changing the
  // pool must then show the new week, with 60 draws in one pool and 200 in the other.
  setTime("2026-03-08 20:00:00");
  open("club.honourRecruit.left = {0, 0}");
  press("oneBtn");
  EXPECT_FALSE(has("Button_3"));
  setTime("2026-03-09 10:00:00");
  press("ryxdzm");
  EXPECT_EQ(text("draws left"), "60");
  press("ryqyzm");
  EXPECT_EQ(text("draws left"), "200");
  press("oneBtn");
  press("Button_3");
  EXPECT_EQ(net().count("2209"), 1);
}

TEST_F(HonourDraws, TheHintAboutWishesDoesNotCoverTheDrawnPlayer) {
  open("club.honourRecruit.knowsWishes = false");
  for (int taps = 0; taps < 2 && has("speech"); ++taps) tapAt({320, 700}), step(1);
  press("oneBtn");
  press("Button_3");
  EXPECT_TRUE(has("zaichou"));
  EXPECT_FALSE(has("speech"));
}

TEST_F(HonourDraws, TheLuckyPrizeIsGivenOnlyForAFullBar) {
  // One draw adds one point, so 39 becomes the full 40. The prize sets the bar back to zero.
  open("club.honourRecruit.luck = 39");
  EXPECT_FALSE(canTap("lucky prize"));
  press("oneBtn");
  press("Button_3");
  press("back");
  press("lucky prize");
  EXPECT_EQ(net().count("2206"), 1);
  EXPECT_EQ(text("jinduLa"), "0/40");
}

TEST_F(HonourDraws, AWishedPlayerIsDrawnEveryOtherTime) {
  playAs(Account::Veteran, "club.honourRecruit.wishes = {teamPlayer = 10160107}");
  // The function returns one for the wished player and nothing for others, so the length of the
  // list is the number of times he was drawn, at least five in ten.
  const auto drawn = onServer(
      "#list(ask(2209, {jackpotType = 2, drawType = 2}).playerList, "
      "function(one) return one.playerId == 10160107 and one end)");
  EXPECT_GE(drawn.asInt(), 5);
}

TEST_F(HonourDraws, OneDrawAWeekBringsWishedAndOtherPlayers) {
  playAs(Account::Veteran, "club.honourRecruit.wishes = {teamPlayer = 10161315}");
  std::map<int, int> drawn;  // how often, by player
  // The days are six Mondays in a row, so each draw falls into a week of its own. The alternation
  // must survive the weekly reset: three draws bring the wished player and the other three bring
  // three different players, four in total.
  for (const char* day : {"2026-03-09", "2026-03-16", "2026-03-23", "2026-03-30", "2026-04-06", "2026-04-13"}) {
    setTime(formatted("%s 10:00:00", day));
    ++drawn[onServer("ask(2209, {jackpotType = 2, drawType = 1}).playerList[1].playerId").asInt()];
  }
  EXPECT_EQ(drawn[10161315], 3);
  EXPECT_EQ(drawn.size(), 4u);
}

TEST_F(HonourDraws, AWishedPlayerIsChosenFromTheCandidates) {
  open();
  press("desireBtn");
  tap(node("desire 3")->find("wish"));
  tap("ok");
  step(0.3f);
  EXPECT_TRUE(shows("请先选择"));
  step(4);
  tap(node("candidate 2")->find("box"));
  // The second tick replaces the first, because a wish holds one player.
  tap(node("candidate 1")->find("box"));
  EXPECT_EQ(find("ticked").size(), 1u);
  press("ok");
  EXPECT_EQ(sent("2208", "clubId") + " " + sent("2208", "jackpotId"), "21000 161311");
  EXPECT_EQ(node("desire 3")->find("head")->children().size(), 1u);
}

TEST_F(HonourDraws, PreviewsCandidatesAndResultsAreBuiltFromThePoolsRows) {
  constexpr int kOwn = 10160107, kOwnToo = 10160110, kWorld = 10161313, kWorldToo = 10161314, kMaterial = 10020936;
  jackpot::Rows rows;
  // Type 1 rows are players, and the row with 10030101 is among them although none of the expected
  // lists has it. The row of type 3 appears nowhere either.
  for (const auto& [pool, type, id] : {std::array{1, 2, 7},
                                       {2, 2, 8},
                                       {1, 1, kOwn},
                                       {2, 1, kWorld},
                                       {1, 1, kWorldToo},
                                       {2, 1, kOwnToo},
                                       {1, 1, 10030101},
                                       {1, 3, 10161315}}) {
    const auto row = make<HorRecruiPlayerVo>();
    row->setJackpotType(pool);
    row->setPlayerType(type);
    row->setPlayerId(id);
    rows.set(id, row);
  }
  const jackpot::Players players = jackpot::honourPlayers(rows);
  const int club = players.front()->getClub();
  // Pool 1 puts the players of the given club first, pool 2 does not, and within a group the
  // higher id leads. The pool in a player's row does not limit the preview: kOwnToo comes from
  // pool 2 and still heads the list for pool 1.
  EXPECT_EQ(ids(jackpot::preview(rows, 1, club)), (std::vector{kOwnToo, kOwn, kWorldToo, kWorld, kMaterial}));
  EXPECT_EQ(ids(jackpot::preview(rows, 2, 0)), (std::vector{kWorldToo, kWorld, kOwnToo, kOwn}));
  // Pool 1 offers only the club's own players and pool 2 only the others. A player who is already
  // wished moves to the front, so kWorld comes before kWorldToo in spite of his lower id.
  EXPECT_EQ(ids(jackpot::candidates(players, 1, club, 0)), (std::vector{kOwnToo, kOwn}));
  EXPECT_EQ(ids(jackpot::candidates(players, 2, club, kWorld)), (std::vector{kWorld, kWorldToo}));

  // A type 2 row gives a card with the row's id as its image, a type 3 row gives null, and a
  // highlighted player has five stars instead of four.
  EXPECT_EQ(jackpot::drawn(*rows.at(7))->getImage(), 7);
  EXPECT_FALSE(jackpot::drawn(*rows.at(10161315)));
  EXPECT_EQ(jackpot::drawn(*rows.at(kOwn))->getStar(), 4);
  rows.at(kOwn)->setHighlightType(1);
  EXPECT_EQ(jackpot::drawn(*rows.at(kOwn))->getStar(), 5);
}

}  // namespace
