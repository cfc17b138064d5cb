/*
 * Tests the glory palace, where a club's players fill slots to activate goals, one club is the
 * home team and cards are lent as aid. The fixture logs in with a prepared club, raises the level
 * and walks into the palace, and the tests compare requests, marks on cards and the power of
 * players. Several tests log in again afterwards, because the state the client worked out step by
 * step must equal what a fresh login gives. The rules for binding cards and counting conditions
 * are also called directly.
 */
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Collections/Palace/PalaceRules.h"
#include "Scenes/Common/Catalogue/Catalogue.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class PalaceTest : public HomeTest {
 protected:
  float pace() const override { return 1; }
  // The level is raised in the client alone and after home is open. The server's club keeps its
  // own, which matters to a test that logs in again.
  void enter(const std::string& prepare = "", int level = 75) {
    playAs(Account::Manager, prepare);
    openHome();
    user().teamInfo.setLevel(level);
    for (const char* way : {"more", "GuideMainLayer", "palace"}) press(way);
  }
  // Choosing the offer that is already in the slot takes its tick away, so the same call also
  // empties a slot.
  void choose(int slot, int offer) {
    pressIn(formatted("slot %d", slot), "head");
    pressIn(formatted("offer %d", offer), "head");
    press("sureBtn");
  }
  // The dictionary holds an entry for each lit level of a goal, under the pair of both numbers.
  static bool isLit(int goal, int level) { return user().gloryAddDic.has(pairKey(goal, level)); }
  // 0 means that the card is free; the tests expect 16 for a card in use by the palace.
  static int markOf(const char* card) { return numberIn(ClanUserData::getInstance()->corpsTypeDic.at(card)); }
};

TEST_F(PalaceTest, ThePalaceOpensAtLevel75) {
  enter("", 74);
  // One level too low, the press sends no request and the handbook stays on screen.
  EXPECT_EQ(net().count("2185"), 0);
  EXPECT_TRUE(has("palace"));
}

TEST_F(PalaceTest, FilledSlotsActivateAGoalAndAnEmptiedOneDeactivatesIt) {
  enter();
  press("next");
  EXPECT_FALSE(has("switch")) << "this club cannot be the home team";
  press("club 20508");
  for (int slot = 1; slot <= 3; ++slot) choose(slot, 1);  // the best offer has seven stars
  EXPECT_NE(text("goal 1").find("3/4"), std::string::npos);
  EXPECT_FALSE(isLit(2, 1));
  // Taken with three of four slots filled. The team must differ from it once the goal is lit, and
  // equal it again when the slot is emptied.
  const Holdings unlit = Holdings::inTeamState();
  choose(4, 3);  // the club's own player of five stars
  EXPECT_EQ(net().last("2192")["id"].asString(), "9000000017");
  EXPECT_EQ(net().last("2192")["num"].asString(), "3");
  EXPECT_EQ(markOf("9000000017"), 16);
  EXPECT_TRUE(isLit(2, 2));
  EXPECT_FALSE(isLit(2, 3));
  EXPECT_NE(unlit.differencesFrom(Holdings::inTeamState()).find("power of"), std::string::npos);

  // Opens the offers and confirms without touching a tick, which must not send a fifth request.
  pressIn("slot 4", "head");
  press("sureBtn");
  EXPECT_EQ(net().count("2192"), 4) << "nothing was changed";
  choose(4, 3);
  EXPECT_EQ(net().last("2192")["type"].asString(), "0");
  EXPECT_EQ(markOf("9000000017"), 0);
  EXPECT_FALSE(isLit(2, 1));
  EXPECT_TRUE(isLit(1, 2)) << "another club's goal";
  EXPECT_EQ(unlit.differencesFrom(Holdings::inTeamState()), "");

  back();
  step(1);
  // Going back loads the palace again but keeps the same club in front.
  EXPECT_EQ(net().count("2185"), 2);
  EXPECT_EQ(node<ImageView>("club name")->pictureName(), "palace_name20508.png");
}

TEST_F(PalaceTest, APlayerWhomHisOwnerTookBackNoLongerCounts) {
  enter();
  // The server's slot is emptied after the palace has loaded, so the client learns of it when the
  // club is opened and has to put out the goal.
  onServer("club.palace.slots[1][1] = nil");
  press("club 20101");
  EXPECT_FALSE(isLit(1, 1));
  user().teamInfo.setLevel(onServer("club.level").asInt());  // as it was before enter()
  expectSameAfterNewLogin(*this);
}

TEST_F(PalaceTest, AnOfferWithTheSameIdAsThePlacedOneDoesNotEmptyTheSlot) {
  enter();
  // Both offers are the server's third one, so two rows share an id and comparing ids cannot tell
  // them apart.
  onServer("extend(2191, function(data) data.playerList = {data.playerList[3], data.playerList[3]} end)");
  press("next");
  press("club 20508");
  choose(1, 1);
  ASSERT_EQ(net().count("2192"), 1);
  choose(1, 1);  // the later of the two is ticked
  EXPECT_EQ(net().count("2192"), 1);
}

TEST_F(PalaceTest, TheHomeTeamCanBeChangedAndItsBonusMovesAtOnce) {
  enter();
  // The club in front is the home team already. The page before it shows club 21000, which can
  // take its place.
  EXPECT_FALSE(canTap("switch"));
  press("before");
  press("switch");
  for (int box = 1; box <= 3; ++box) {
    const std::string name = formatted("CheckBox_%d", box);
    EXPECT_EQ(node<CheckBox>(name)->isSelected(), box == 3) << "the club in front is to be it";
    EXPECT_FALSE(canTap(name));
  }
  tap("sureBtn");
  step(0.5f);
  EXPECT_EQ(net().last("2187")["club"].asString(), "21000");
  EXPECT_TRUE(shows("主队更换成功"));
  EXPECT_TRUE(node("club 21000")->find("home team")->isVisible());
  EXPECT_FALSE(node("club 20101")->find("home team")->isVisible());

  const auto strikersPower = [] { return user().playerDic.at(9000000010)->getZhanLi(); };
  // The power is kept as the client worked it out, before the new login replaces it with a freshly
  // computed one. A bonus left over from the former home team would make them differ.
  const int held = strikersPower();
  playAs(Account::Manager);
  EXPECT_EQ(held, strikersPower()) << "the former home team's bonus is gone at once";
}

TEST_F(PalaceTest, TheClubThatThePopShowsBecomesTheHomeTeamEvenIfThePageTurns) {
  enter();
  press("before");
  // A tap without a wait leaves the page turning while the pop-up opens, so the front club changes
  // under it. The request must still name 21000.
  tap("next");
  press("switch");
  press("sureBtn");
  EXPECT_EQ(sent("2187", "club"), "21000");
}

TEST_F(PalaceTest, ChangesInThePalaceAreShownEvenIfTheirResponsesWereLost) {
  enter();
  press("before");
  press("switch");
  // The server carries out the change but its response is lost; the steps that follow give the
  // client time to fetch the new state.
  net().troubleOnce("2187", TestNet::Trouble::Lost);
  press("sureBtn");
  step(2);
  EXPECT_TRUE(node("club 21000")->find("home team")->isVisible());
  EXPECT_FALSE(canTap("switch"));

  press("aid");
  press("add");
  pressIn("candidate 1", "tick");
  net().troubleOnce("2189", TestNet::Trouble::Lost);
  press("queding");
  step(2);
  press("aid");
  EXPECT_EQ(text("aidNum"), "1/3");
  expectSameAfterNewLogin(*this);
}

TEST_F(PalaceTest, CardsAreLentUpToTheLimitAndTakenBack) {
  enter();
  press("aid");
  press("add");
  // The limit is three, so the fourth tick brings the message and is not sent.
  for (int row = 1; row <= 4; ++row) pressIn(formatted("candidate %d", row), "tick");
  EXPECT_TRUE(shows("援助球员已达上限"));
  press("queding");
  // Cards are sent as pairs of card and player id, joined by '#'.
  EXPECT_TRUE(net().last("2189")["id"].asString().starts_with("9100000001-10021280#9000000010-10030110#"));
  EXPECT_EQ(text("aidNum"), "3/3");
  EXPECT_FALSE(has("add"));
  EXPECT_EQ(markOf("9000000010"), 16);

  pressIn("loan 1", "recall");  // players in use come first
  EXPECT_EQ(net().last("2190")["id"].asString(), "9000000010");
  EXPECT_EQ(text("aidNum"), "2/3");
  EXPECT_EQ(markOf("9000000010"), 0) << "the player can be used again";
  press("add");
  pressIn("candidate 1", "tick");
  press("queding");
  EXPECT_EQ(net().last("2189")["id"].asString(), "9000000010-10030110") << "the honour card is lent already";
  // A single 2188 serves the whole visit, through both rounds of lending and the recall.
  EXPECT_EQ(net().count("2188"), 1);
}

TEST_F(PalaceTest, AnHonourPlayerWhoIsLentIsNotOfferedForSale) {
  enter("merge(club.honourPlayers[9100000001], {star = 1, level = 1})");
  openScreen("HorPlayerSellListLayer");
  step(1);
  // Shows that the player is on the list before the loan; without this, the last check could pass
  // for a player who was never offered.
  EXPECT_TRUE(has("honour 9100000001"));
  press("back");
  for (const char* way : {"aid", "add"}) press(way);
  pressIn("candidate 1", "tick");
  press("queding");
  EXPECT_TRUE(net().last("2189")["id"].asString().starts_with("9100000001"));
  openScreen("HorPlayerSellListLayer");
  step(1);
  EXPECT_FALSE(has("honour 9100000001"));
}

TEST_F(PalaceTest, ACardThatIsUsedTwiceStaysBoundWhenOneUseEnds) {
  // The first list is released and the second is bound. Card 7 is bound twice and 8 once, so one
  // release of both frees 8 and leaves 7 one use.
  palace::rebind({}, {"7", "8"});
  palace::rebind({}, {"7"});
  palace::rebind({"7", "8"}, {});
  EXPECT_NE(markOf("7"), 0);
  EXPECT_EQ(markOf("8"), 0);
}

TEST_F(PalaceTest, CardsOfThePalaceAreStillBoundAfterALoginAndAVisitToTheClan) {
  enter("club.palace.lent[9000000010] = 10030110");
  for (const char* way : {"next", "club 20508"}) press(way);
  choose(4, 3);
  // The new login reads the server's club, so its level must be 75 there too. The marks have to be
  // rebuilt from the loan and the filled slot.
  playAs(Account::Manager, "club.level = 75");
  const auto marks = [] { return std::pair(markOf("9000000010"), markOf("9000000017")); };
  EXPECT_EQ(marks(), std::pair(16, 16));
  openHome();
  press("audit_stadium001");
  // The visit to the clan brings a response of its own, which must not wipe the marks of the
  // palace.
  EXPECT_EQ(net().count("1708"), 1);
  EXPECT_EQ(marks(), std::pair(16, 16));
}

TEST_F(PalaceTest, RaisingACollectedPlayerRaisesThePowerOnTheReturn) {
  // Enough for both presses of btn: 10 props for the first star and 20 for the second.
  enter("club.bag[1156] = 35");
  const auto keeperPower = [] { return user().playerDic.at(9000000001)->getZhanLi(); };
  const int before = keeperPower();
  for (const char* way : {"rysj", "collect 10030101", "btn", "btn"}) press(way);
  tapAt({10, 100});
  step(0.5f);
  back();
  step(1);
  EXPECT_GT(keeperPower(), before);
  EXPECT_TRUE(canTap("aid"));
}

TEST_F(PalaceTest, TheGloryPlayersAreSearchedAndFiltered) {
  enter();
  press("players");
  // A reference to the catalogue's own list, so the later checks see each search and filter. It
  // holds while this layer is open, also beneath the player's details.
  const auto& shown = as<Catalogue>(LayerController::getInstance()->getCurLayer())->shown();
  const size_t all = shown.size();
  EXPECT_FALSE(std::ranges::all_of(shown, [](const auto& card) { return card->getSelected(); }));
  press("sousuo");
  type("search text", "里昂诺");
  press("ok");
  ASSERT_EQ(shown.size(), 1u);
  EXPECT_TRUE(shown[0]->getSelected()) << "the club has him";
  pressIn("entry 1", "head");
  EXPECT_FALSE(has("catalogue"));
  back();
  step(1);
  EXPECT_EQ(shown.size(), 1u);
  EXPECT_EQ(net().count("1050"), 1);
  press("filter");
  // Opening the filter ends the search at once, before an option is chosen.
  EXPECT_EQ(shown.size(), all);
  tap(node("img_title_bg2")->find("chongzhi"));
  tap("pos_2");
  press("btn_confirm");
  EXPECT_FALSE(shown.empty());
  EXPECT_LT(shown.size(), all);
  for (const auto& card : shown) EXPECT_EQ(as<ConfigCardItem>(card.get())->playerVo.getSelfPosition(), 3);
}

TEST(PalaceRules, TheBestAlternativeOfAConditionCounts) {
  // Player 1 is placed with 5 stars and player 3 with 8; player 2 is missing.
  Dictionary<PlayerInstanceVo> placed;
  for (const auto& [player, star] : {std::pair{1, 5}, {3, 8}}) {
    placed.need(player).setPlayerId(player);
    placed.need(player).setStar(star);
  }
  // '$' parts alternatives and the highest count wins: in the second case 2-1 gives 0 and 1-5@3-8
  // gives 2. The star is a minimum, so 3-7 is met by 8 stars. A player named twice counts by the
  // last entry, so 1-5#1-6 asks for 6 and gives 0. Entries with one or three numbers count for
  // nothing.
  const std::pair<const char*, int> cases[] = {{"1-5#2-6$3-7", 1}, {"2-1$1-5@3-8", 2}, {"1-6#3-8", 1},
                                               {"1-5#1-6", 0},     {"1-5-0#3", 0},     {"", 0}};
  for (const auto& [condition, count] : cases) EXPECT_EQ(palace::activationNum(condition, placed), count) << condition;
}

}  // namespace
