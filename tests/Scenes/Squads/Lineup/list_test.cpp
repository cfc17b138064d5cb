/*
 * Tests the list page of the lineup, where players are exchanged, taken off, filtered and sorted.
 * The walks drive the real screen: a tap selects a row, and the button of another row then
 * completes the exchange. They compare the screen, the request sent and the user's data, and
 * several end with a new login to see that the result was kept. The plain tests at the end check
 * the rules behind the rows without a screen: empty places, sort score and the state of the
 * buttons.
 */
#include "Data/Lineup/SubPos.h"
#include "Scenes/Squads/Lineup/LineupRows.h"
#include "Util/Team/SquadData.h"
#include "engine/scene/reentry.h"
#include "tests/Scenes/Squads/Lineup/lineup_fixture.h"
#include "tests/driver/holdings.h"

namespace {

using ListCell = ConfigLineupListCell;

class LineupListWalk : public LineupWalk {
 protected:
  // Returns the player outside the squad (position 0) with the highest list score. The account
  // must own at least one such player. The new name lets a test recognise him on the pitch later,
  // and the notification announces the change to a list that is already open.
  static PlayerInstanceVo& outsider() {
    PlayerInstanceVo* best = nullptr;
    for (auto [id, player] : user().playerDic)
      if (player.getPosition() == 0 && (!best || lineupScore(player, 0) > lineupScore(*best, 0))) best = &player;
    best->setName("新援");
    notifications::post("updatePlayer", best);
    return *best;
  }
  // A piece of equipment points to its wearer by the player's id, so the count is taken over the
  // whole equipment of the user.
  static int piecesOf(const PlayerInstanceVo& player) {
    int count = 0;
    for (auto [id, piece] : user().equipmentDic) count += piece.getPid() == player.getId();
    return count;
  }
};

TEST_F(LineupListWalk, ANewStarterTakesOverPositionShirtNumberAndEquipment) {
  openLineup("md");
  PlayerInstanceVo &starter = at(10), &newcomer = outsider();
  const int pieces = piecesOf(starter), shirt = starter.getNumber();
  ASSERT_GT(pieces, 0);
  ASSERT_GT(shirt, 0);
  tap(rowOf(newcomer));
  // The first attempt is refused: the starter must still hold position 10 afterwards, and the
  // selection must survive so that the same button works at once on the second attempt.
  net().trouble("1106", TestNet::Trouble::Refused);
  tap(rowOf(starter)->find("swap"));
  step(3);
  EXPECT_EQ(starter.getPosition(), 10);

  net().trouble("1106", TestNet::Trouble::None);
  tap(rowOf(starter)->find("swap"));
  step(0.5f);
  EXPECT_EQ(net().last("1106")["playerId1"].asString(), std::to_string(starter.getId()));
  EXPECT_EQ(&at(10), &newcomer);
  // The shirt number moves with the place: the newcomer takes it over and the former starter is
  // left with -1.
  EXPECT_EQ(std::pair(newcomer.getNumber(), starter.getNumber()), std::pair(shirt, -1));
  EXPECT_EQ(std::pair(piecesOf(newcomer), piecesOf(starter)), std::pair(pieces, 0));
  EXPECT_EQ(node("player 10")->find("name")->shownText(), "新援");
  expectSameAfterNewLogin(*this);
}

TEST_F(LineupListWalk, TheBenchStaysInTheListWhenItsPlacesAreReloaded) {
  openLineup("md");
  const size_t rows = node<RowList>("players")->count();
  // Without the places of the bench the list has to fetch them again on entry. The last
  // expectation proves that it did, and the row count proves that no substitute was dropped
  // meanwhile.
  user().subPositionDic.clear();
  stage::enterAgain();
  step(0.5f);
  EXPECT_EQ(node<RowList>("players")->count(), rows);
  EXPECT_FALSE(user().subPositionDic.empty());
}

TEST_F(LineupListWalk, APlayerSwappedInByTheListIsSavedEvenIfThePitchCouldNotLoad) {
  // The two passes refuse request 1625 at different moments: on the return from a player's card
  // before the swap, or on the return to the pitch after it.
  for (const bool afterACard : {false, true}) {
    SCOPED_TRACE(afterACard);
    playAs(Account::Manager);
    openLineup();
    if (afterACard) {
      net().trouble("1625", TestNet::Trouble::Refused);
      press(at(9).getName());
      press("back");
      step(3);
      net().trouble("1625", TestNet::Trouble::None);
    }
    press("md");
    PlayerInstanceVo &starter = at(10), &newcomer = outsider();
    tap(rowOf(newcomer));
    pressIn(rowOf(starter), "swap");
    step(5);  // the relations that he activates are shown meanwhile
    if (!afterACard) net().trouble("1625", TestNet::Trouble::Refused);
    press("zr");
    step(12);  // the pitch has sent its request once more
    press("save lineup");
    // The saved arrangement must contain the newcomer. A pitch that kept its state from before the
    // swap would send the old starter here and undo the exchange.
    EXPECT_EQ(sent("1012", "position10"), std::to_string(newcomer.getId()));
    EXPECT_EQ(&at(10), &newcomer);
    EXPECT_EQ(starter.getPosition(), 0);
    net().trouble("1625", TestNet::Trouble::None);
    expectSameAfterNewLogin(*this);
  }
}

TEST_F(LineupListWalk, APlayerChosenForASwapStaysChosenWhileHisCardIsOpen) {
  openLineup("md");
  PlayerInstanceVo &starter = at(10), &other = at(9);
  tap(rowOf(starter));
  // Opening the card covers the list. The selection has to outlast that, because the swap below
  // needs the first player still chosen to move the other one to 10.
  pressIn(rowOf(starter), "view");
  press("back");
  pressIn(rowOf(other), "swap");
  EXPECT_EQ(other.getPosition(), 10);
}

TEST_F(LineupListWalk, ASubstituteIsTakenOffAndHisEmptyPlaceIsFilled) {
  openLineup("md");
  PlayerInstanceVo &substitute = at(12), &newcomer = outsider();
  const size_t rows = node<RowList>("players")->count();
  tap(rowOf(substitute));
  user().subPositionDic.clear();  // as the news do when the VIP level rises
  press("off");
  EXPECT_EQ(substitute.getPosition(), 0);
  // One row more: the substitute is now listed as an outsider, while his place stays in the list
  // as an empty row.
  EXPECT_EQ(node<RowList>("players")->count(), rows + 1);
  EXPECT_EQ(node("player 12")->find("level")->shownText(), said("tibulist"));

  tap("player 12");
  tap(rowOf(newcomer)->find("swap"));
  step(0.5f);
  // Nobody stands on the empty place, so the request carries its position, 12, instead of a
  // player's id.
  EXPECT_EQ(net().last("1106")["playerId1"].asString(), "12");
  EXPECT_EQ(newcomer.getPosition(), 12);
  // The empty row is gone and the newcomer has moved from the outsiders to the bench, so the count
  // is back at its first value.
  EXPECT_EQ(node<RowList>("players")->count(), rows);
  expectSameAfterNewLogin(*this);
}

TEST_F(LineupListWalk, TheFilterHidesOutsidersUntilTheTabIsLeft) {
  openLineup("md");
  const size_t all = node<RowList>("players")->count();
  press("filter");
  tap(node("img_title_bg2")->find("chongzhi"));
  tap("pos_6");
  press("btn_confirm");
  const size_t narrowed = node<RowList>("players")->count();
  EXPECT_LT(narrowed, all);
  // The filter applies to outsiders. Starters and substitutes stay listed whatever their position,
  // so the count cannot fall below the size of the lineup.
  EXPECT_GE(narrowed, static_cast<size_t>(clubSquad().lineup().count()));
  press("zr");
  press("md");
  EXPECT_EQ(node<RowList>("players")->count(), all);
}

// Places 12 to 15 exist, 13 is taken and 14 has status 0. So 12 and 15 are added, sorted in
// between the starter and the outsider, and 14 is left out.
TEST_F(GameTest, EmptyPlacesAreListedAmongTheSubstitutes) {
  SquadData squad;
  LineupRows rows;
  for (const auto& [kind, position] :
       {std::pair{ListCell::kStarter, 1}, {ListCell::kSubstitute, 13}, {ListCell::kOutside, 0}}) {
    squad.playerDic.need(100 + position).setPosition(position);
    rows.push_back({kind, position, {}});
  }
  for (const int position : {12, 13, 14, 15}) {
    squad.subPositionDic.need(position).setPos(position);
    squad.subPositionDic.need(position).setStatus(position != 14);
  }
  addEmptyPlaces(rows, squad);
  std::vector<int> positions;
  for (const ListCell& row : rows) positions.push_back(row.position);
  EXPECT_EQ(positions, (std::vector{1, 12, 13, 15, 0}));
}

// Each entry must score strictly higher than the next, and many pairs show which property
// outweighs another. A substitute with 9 stars stays below a starter with 1, an honoured outsider
// with 3 stars beats one with 6, and an outsider with out status 1 comes last despite 7 stars and
// a base of 99.
TEST(LineupRows, TheScoreOrdersTheRowsOfTheList) {
  // In the order of the list.
  const struct {
    int position, honour, star, natural, base, id, out;
  } players[] = {{1, 0, 1, 8, 50, 1, 0}, {12, 1, 9, 8, 99, 9, 0}, {0, 1, 3, 1, 50, 1, 0}, {0, 0, 6, 1, 50, 1, 0},
                 {0, 0, 5, 8, 50, 1, 0}, {0, 0, 5, 2, 50, 1, 0},  {0, 0, 5, 3, 90, 1, 0}, {0, 0, 5, 3, 80, 2, 0},
                 {0, 0, 5, 3, 80, 1, 0}, {0, 0, 7, 8, 99, 1, 1}};
  // The largest possible value lets the first player pass. After that, exchange stores the current
  // score and hands back the previous one for the comparison.
  long long before = std::numeric_limits<long long>::max();
  for (const auto& each : players) {
    PlayerInstanceVo player;
    player.setHonourStaus(each.honour);
    player.setStar(each.star);
    player.setSelfPosition(each.natural);
    player.setCommentBase(each.base);
    player.setPlayerId(each.id);
    player.setOutStatus(each.out);
    EXPECT_GT(std::exchange(before, lineupScore(player, each.position)), lineupScore(player, each.position))
        << &each - players;
  }
}

// Each letter of the result stands for one row, and y means that its button is enabled. With a
// starter selected, "yy-y-" offers a swap with starters, substitutes and outsiders, but not with
// an empty place or a rented outsider. If the selected starter is himself rented, just the
// ordinary outsider remains.
TEST(LineupRows, TheSelectedRowDecidesWhichOthersOfferASwap) {
  // For a starter, a substitute, an empty place, an outsider, and a rented outsider.
  const struct {
    ListCell::Kind selected;
    bool rented;
    const char* offers;
  } cases[] = {{ListCell::kStarter, false, "yy-y-"},    {ListCell::kSubstitute, false, "yy-y-"},
               {ListCell::kEmptyPlace, false, "---y-"}, {ListCell::kOutside, false, "yyy--"},
               {ListCell::kStarter, true, "---y-"},     {ListCell::kOutside, true, "-----"}};
  for (const auto& [kind, rented, offers] : cases) {
    const ListCell selected{kind, 0, {}, rented};
    std::string found;
    // Indexes 0 to 3 are the row kinds in enum order. Index 4 is capped to 3, an outsider again,
    // but this time rented.
    for (int i = 0; i < 5; ++i)
      found += buttonOf({static_cast<ListCell::Kind>(std::min(i, 3)), 0, {}, i == 4}, &selected).enabled ? 'y' : '-';
    EXPECT_EQ(found, offers) << kind;
  }
}

}  // namespace
