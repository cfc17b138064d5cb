/*
 * Walks through the screen on which the cup squad is prepared, as its coach and as a member. The
 * tests hold three states against each other: the positions on the pitch, which may contain
 * unsaved changes, the shared EuroCupData behind them, and the club's own lineup, which the cup
 * must leave alone. Requests and their counts show when something is saved or loaded again. Some
 * tests change the server behind the client's back, or refuse or lose a response, to see the
 * screen catch up.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Countries/EuroPrepare/CsPrepareLayer.h"
#include "Scenes/Squads/EuroSquad/CseuCardInfoLayer.h"
#include "Util/Team/EuroCupData.h"
#include "tests/Scenes/Squads/Shared/squad_fixture.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

class EuroPrepareWalk : public SquadTest<> {
 protected:
  // The parity of the page set picks the account, odd for Veteran and even for Manager. The
  // account must be chosen before the home screen is shown.
  void enter(int pageSet, const std::string& prepare = "") {
    playAs(pageSet % 2 ? Account::Veteran : Account::Manager, prepare);
    showHome();
    openScreen("CsPrepareLayer", pageSet);
    step(0.5f);
    ASSERT_TRUE(as<CsPrepareLayer>(editor()));
  }
  static EuroCupData& cup() { return *EuroCupData::getInstance(); }
  // Gives whoever has the place at the time of the call, and needs that place to be filled. After
  // a swap it refers to another player, which is why the tests keep ids from before.
  static PlayerInstanceVo& at(int position) { return *cup().lineup().at(position); }
  // Writes the club's own lineup as text, so that one comparison before and after shows whether a
  // cup change has reached it.
  static std::string clubsPlaces() {
    std::string places;
    for (auto [position, player] : clubSquad().lineup()) places += formatted(" %lld:%lld", position, player.getId());
    return places;
  }
};

TEST_F(EuroPrepareWalk, TheHeadCoachArrangesHisTeamAndTheClubsStaysAsItIs) {
  enter(CsPrepareLayer::kCoach);
  const std::string clubs = clubsPlaces();
  const long long keeper = at(1).getId(), lent = at(11).getId();
  dragCard(1, 10);
  press("friendly");
  press("ok");  // the question whether to save comes first
  step(0.5f);
  // Confirming the question has sent the lineup with 1401; the friendly itself, 1411, has not been
  // asked for yet.
  EXPECT_EQ(net().count("1411"), 0);
  EXPECT_EQ(sent("1401", "position10"), std::to_string(keeper));
  EXPECT_EQ(sent("1401", "position11"), std::to_string(lent));
  EXPECT_TRUE(shows(texts::lineup("saveOk2")));
  EXPECT_EQ(at(10).getId(), keeper);
  EXPECT_EQ(clubsPlaces(), clubs);

  dragCard(2, 3);
  // The drag changes the pitch but not the shared data until it is saved, so this is still the
  // player who had place 2. Cancelling the question drops the change, and he is back there on the
  // return.
  const long long second = at(2).getId();
  press("cseu_pre_btn6");
  press("cancel");
  EXPECT_EQ(editor()->currentTab(), CsPrepareLayer::kCoachTactics);
  press("cseu_pre_btn4");
  EXPECT_EQ(pitch().getPositions()[2], second);
  EXPECT_EQ(net().count("1397"), 2) << "each choice of the tab shows it as it is by then";
  expectSameAfterNewLogin(*this);
}

TEST_F(EuroPrepareWalk, AnotherPageLoadsTheSquadFirstIfItWasRefusedBefore) {
  playAs(Account::Veteran);
  showHome();
  // Set between the home screen and the opening, so that it meets the first load of the squad;
  // enter() leaves no room for that.
  net().troubleOnce("1397", TestNet::Trouble::Refused);
  openScreen("CsPrepareLayer", CsPrepareLayer::kCoach);
  step(0.5f);
  press("cseu_pre_btn8");
  EXPECT_EQ(sent("1399", "countryId"), std::to_string(cup().getCountryId()));
  // Without this the comparison above would also hold for two zeros, that is, for a country that
  // was not loaded.
  EXPECT_GT(cup().getCountryId(), 0);
}

TEST_F(EuroPrepareWalk, UnsavedChangesRemainAfterALookAtAnInjuredPlayer) {
  enter(CsPrepareLayer::kCoach);
  at(9).setWound(1);
  notifications::post("updatePlayer", &at(9));
  dragCard(2, 3);
  const std::map<int, long long> changed = pitch().getPositions();
  press(at(9).getName());
  ASSERT_FALSE(editor());
  press("back");
  EXPECT_EQ(pitch().getPositions(), changed);
}

TEST_F(EuroPrepareWalk, AMemberWhoComesBackToThePitchSeesWhatTheCoachHasChanged) {
  enter(CsPrepareLayer::kMember);
  press("cseu_pre_btn3");
  // Swaps places 2 and 3 on the server and keeps the others. The client has not heard of it, so
  // at(2) below still gives the old player, who must turn up on place 3 once the pitch is loaded
  // again.
  onServer(R"(local places = require("EuroSquad").own(club).places
              for id, place in pairs(places) do places[id] = place == 2 and 3 or place == 3 and 2 or place end)");
  const long long second = at(2).getId();
  press("cseu_pre_btn1");
  EXPECT_EQ(pitch().getPositions()[3], second);
}

TEST_F(EuroPrepareWalk, AReserveWhoComesInTakesOverTheEquipmentOfThePlayerHeReplaces) {
  enter(CsPrepareLayer::kCoach);
  const std::string clubs = clubsPlaces();
  const PlayerInstanceVo* reserve = nullptr;
  // Place 0 means not in the lineup, and recruit 0 leaves out the lent players. The last match in
  // the dictionary is taken.
  for (auto [id, player] : cup().playerDic)
    if (cup().positionOf(player) == 0 && player.getRecruit() == 0 && player.getCommentBase() > 80) reserve = &player;
  ASSERT_TRUE(reserve);
  const long long out = at(10).getId();
  const auto worn = [](long long id) {
    int pieces = 0;
    for (auto [key, piece] : cup().equipmentDic) pieces += piece.getPid2() == id;
    return pieces;
  };
  const int pieces = worn(out);
  // With no equipment on him the comparisons after the swap would prove nothing.
  ASSERT_GT(pieces, 0);
  press("cseu_pre_btn5");
  tap(rowOf(at(10)));
  pressIn(rowOf(*reserve), "swap");
  const long long chosen = toLong(sent("1402", "playerId1"));
  EXPECT_EQ(sent("1402", "playerId2"), std::to_string(out));
  EXPECT_EQ(at(10).getId(), chosen);
  EXPECT_EQ(worn(chosen), pieces);
  EXPECT_EQ(worn(out), 0);
  EXPECT_EQ(clubsPlaces(), clubs);
  const int rating = at(10).getZonghe2();
  expectSameAfterNewLogin(*this);
  showHome();
  openScreen("CsPrepareLayer", +CsPrepareLayer::kCoach);
  step(0.5f);
  EXPECT_EQ(at(10).getId(), chosen);
  EXPECT_EQ(at(10).getZonghe2(), rating);
}

TEST_F(EuroPrepareWalk, ALentPlayerIsGivenBackFromHisCard) {
  enter(CsPrepareLayer::kCoach);
  const long long lent = at(11).getId();
  const std::string name = at(11).getName();
  press("cseu_pre_btn5");
  pressIn(rowOf(name), "view");
  ASSERT_TRUE(as<CseuCardInfoLayer>(LayerController::getInstance()->getCurSubLayer()));
  EXPECT_FALSE(canTap("release")) << "as long as he has a place";
  press("back");

  const PlayerInstanceVo* reserve = nullptr;
  for (auto [id, player] : cup().playerDic)
    if (player.getRecruit() == 1 && cup().positionOf(player) == 0) reserve = &player;
  ASSERT_TRUE(reserve);
  // Copied now, since the release takes the player out of the dictionary that reserve points into.
  const long long id = reserve->getId();
  pressIn(rowOf(*reserve), "view");
  press("release");
  EXPECT_EQ(sent("1418", "pid"), std::to_string(id));
  EXPECT_TRUE(editor()) << "the card has closed";
  EXPECT_FALSE(cup().playerDic.has(id));
  EXPECT_TRUE(cup().playerDic.has(lent));
}

TEST_F(EuroPrepareWalk, TheElevenGetTheirStaminaBackAndAFriendlyUsesUpAFreeOne) {
  enter(CsPrepareLayer::kCoach);
  press("refill all");
  press("ok");
  EXPECT_EQ(net().count("1404"), 1);
  for (int position = 1; position <= 11; ++position) EXPECT_EQ(at(position).getTili(), 100);
  EXPECT_FALSE(has("refill all"));
  EXPECT_TRUE(text("friendly").ends_with(texts::cseurocup("friendcount", 2)));
  press("friendly");
  EXPECT_EQ(net().count("1411"), 1);
  // One load on opening and one after the coach's friendly; a member's friendly causes no second
  // one.
  EXPECT_EQ(net().count("1397"), 2);
  EXPECT_EQ(cup().getFriendCount(), 1);
}

TEST_F(EuroPrepareWalk, AFriendlyIsPaidForOnceTheFreeOnesArePlayed) {
  enter(CsPrepareLayer::kCoach, "require('EuroSquad').own(club).friendly = 0");
  const int diamonds = user().teamInfo.getDiamond();
  press("friendly");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 20);
  expectSameAfterNewLogin(*this);
}

TEST_F(EuroPrepareWalk, APlayerWhomTheClubHasUsedUpIsGoneFromTheList) {
  enter(CsPrepareLayer::kCoach);
  long long reserve = 0;
  for (auto [id, player] : cup().playerDic)
    if (cup().positionOf(player) == 0 && player.getRecruit() == 0) reserve = id;
  ASSERT_GT(reserve, 0);
  user().playerDic.remove(reserve);
  press("cseu_pre_btn5");
  EXPECT_FALSE(cup().playerDic.has(reserve));
  press("cseu_pre_btn4");
  EXPECT_EQ(net().count("1397"), 3) << "once by the list, and once by each pitch";
}

TEST_F(EuroPrepareWalk, TooFewDrinksLeadToTheStore) {
  enter(CsPrepareLayer::kCoach);
  net().answer("1404", R"({"code":207,"msg":"体能饮料不足"})");
  const int stamina = at(9).getTili();
  press("refill all");
  press("ok");
  EXPECT_TRUE(shows(texts::cardinfo("tilipropbuy")));
  EXPECT_EQ(at(9).getTili(), stamina);
}

TEST_F(EuroPrepareWalk, AMemberCannotChangeTheLineupAndPlaysAFriendlyWithoutAQuestion) {
  enter(CsPrepareLayer::kMember);
  for (const char* locked : {"save lineup", "zhenxing", "refill all", "cseu_pre_btn5"})
    EXPECT_FALSE(has(locked)) << locked;
  const std::map<int, long long> saved = pitch().getPositions();
  dragCard(2, 3);
  EXPECT_EQ(pitch().getPositions(), saved);
  const Node& head = *node(at(10).getName());
  tapAt(head.toWorld(head.size().middle()));
  step(0.5f);
  EXPECT_TRUE(editor()) << "no card opens";
  press("friendly");
  EXPECT_EQ(net().count("1411"), 1);
  EXPECT_EQ(net().count("1397"), 1);
}

TEST_F(EuroPrepareWalk, ANewDayBringsItsFreeFriendlies) {
  enter(CsPrepareLayer::kCoach, "require('EuroSquad').own(club).friendly = 0");
  // The client still counts 0, and learns of the 3 when the day changes.
  onServer("(function() require('EuroSquad').own(club).friendly = 3 end)()");
  passMidnight(*this);
  step(1);
  EXPECT_TRUE(text("friendly").ends_with(texts::cseurocup("friendcount", 3)));
}

TEST_F(EuroPrepareWalk, ASwapOfPlayersIsShownEvenIfItsResponseWasLost) {
  enter(CsPrepareLayer::kCoach);
  const PlayerInstanceVo* reserve = nullptr;
  for (auto [id, player] : cup().playerDic)
    if (cup().positionOf(player) == 0 && player.getRecruit() == 0 && player.getCommentBase() > 80) reserve = &player;
  ASSERT_TRUE(reserve);
  press("cseu_pre_btn5");
  tap(rowOf(at(10)));
  // The server makes the swap but its response does not arrive, and within 5 seconds the cup data
  // has to show it all the same.
  net().troubleOnce("1402", TestNet::Trouble::Lost);
  pressIn(rowOf(*reserve), "swap");
  const long long chosen = toLong(sent("1402", "playerId1"));
  step(5);
  EXPECT_EQ(at(10).getId(), chosen);
}

TEST_F(EuroPrepareWalk, TheChatIsLoadedAgainEachTimeItsPageIsChosen) {
  enter(CsPrepareLayer::kMember);
  press("cseu_pre_btn3");
  EXPECT_EQ(sent("1399", "countryId"), std::to_string(cup().getCountryId()));
  press("cseu_pre_btn1");
  press("cseu_pre_btn3");
  EXPECT_EQ(net().count("1399"), 2);
  press("back");
  // Leaving the screen empties the shared cup data, so references into it do not outlast the
  // screen.
  EXPECT_TRUE(cup().playerDic.empty());
}

}  // namespace
