/*
 * Checks lineups that are shown but not edited, from reading the response to drawing the pitch.
 * Most view tests open a CountingView, which counts its loads instead of requesting anything, and
 * hand it a lineup built by lineupOf. That helper parses a player list with readShownPlayers, so
 * the reading rules tested at the end also decide what the views get.
 */
#include "Base/Texts.h"
#include "Data/Lineup/SubPos.h"
#include "tests/Scenes/Squads/Lineup/view_fixture.h"

namespace {

// Replaces the loading by a counter, so a lineup appears only when the test calls show.
struct CountingView : SquadView {
  explicit CountingView(const SquadViewKind& kind) : SquadView(kind) {}
  void load() override { ++loads; }
  int loads = 0;
};

// The team values are fixed; just the players and the form in which they are read differ between
// tests.
ShownLineup lineupOf(const char* players, const LineupForm& form = {}) {
  ShownLineup lineup{.formationId = 1, .club = 1, .front = 12000, .middle = 500, .back = 9999, .power = 123456};
  EXPECT_TRUE(readShownPlayers(parseJson(formatted(R"({"playerList":[%s]})", players)), lineup.players, form));
  return lineup;
}

TEST_F(ViewWalk, ALineupIsLoadedUntilOneIsShownOrAtEveryVisit) {
  for (const bool reloads : {false, true}) {
    CountingView* view = open(make<CountingView>(SquadViewKind{.reloads = reloads}));
    // Covers the view with an empty layer and removes it again, which makes the view current a
    // second time.
    const auto comeBack = [&] {
      open(make<Layer>());
      LayerController::getInstance()->popSubLayer();
    };
    comeBack();
    // One load comes from opening and one from coming back, as nothing has been shown yet. A shown
    // lineup ends this unless the view reloads, and even one without players counts as shown.
    EXPECT_EQ(view->loads, 2);
    view->show(lineupOf(""));
    comeBack();
    EXPECT_EQ(view->loads, reloads ? 3 : 2);
  }
}

TEST_F(ViewWalk, AShownLineupTakesNoTouchesAndIsReplacedByTheNextOne) {
  CountingView* view = open(make<CountingView>(SquadViewKind{.ratings = SquadViewKind::Ratings::Board}));
  view->show(lineupOf(R"({"playerId":10030201,"position":1},{"playerId":10030202,"position":2},
                         {"playerId":10030203,"position":0},{"playerId":10030204,"position":14})"));
  EXPECT_EQ(text("set bonus"), said("clubadd"));
  EXPECT_TRUE(shows("500") && shows("9999") && !shows("12000"));
  // Position 0 is no place on the pitch, yet its card must land on the bench like the substitute
  // at 14.
  EXPECT_LT(shownPitch().cardAt(0)->position().y, shownPitch().benchTop());
  EXPECT_LT(shownPitch().cardAt(14)->position().y, shownPitch().benchTop());

  const Vec keeper = shownPitch().toWorld(shownPitch().placeOf(1));
  tapAt(keeper);
  dragAt(keeper, shownPitch().toWorld(shownPitch().placeOf(2)) - keeper);
  EXPECT_EQ(top(), view);
  EXPECT_EQ(shownAt(1).getPlayerId(), 10030201);

  for (const int status : {1, 0}) {
    press("kits");
    EXPECT_EQ(shownPitch().getClothStatus(), status);
  }
  view->show(lineupOf(R"({"playerId":10030305,"position":2})"));
  EXPECT_EQ(shownPitch().getPositions().size(), 1u);
}

TEST_F(ViewWalk, ABenchThatFitsTheScreenHasOnlyThePagesThatItsPlayersNeed) {
  auto* view = show(make<Layer>())->add(make<LineupView>(), 0, 300);
  view->setLook({.benchFits = true});
  // A page takes six substitutes, so the seventh needs a second one. The final row with no players
  // runs on the same view and proves that pages already built disappear again.
  const struct { int players, pages; } cases[] = {{0, 0}, {1, 1}, {6, 1}, {7, 2}, {0, 0}};
  for (const auto& [players, pages] : cases) {
    Dictionary<SubPosVo> places;
    for (int i = 0; i < players; ++i) places.need(12 + i).setPos(12 + i);
    view->setDataTibu(places, {});
    EXPECT_EQ(has("l_tibu1_1t") + has("l_tibu2_1t"), pages) << players;
  }
}

TEST_F(ViewWalk, TheCoachesOpenAtTheirLevel) {
  open(make<CountingView>(SquadViewKind{}));
  user().teamInfo.setLevel(27);
  press("coach");
  EXPECT_TRUE(shows(texts::stadium("coachinfoopen")));
  user().teamInfo.setLevel(28);
  press("coach");
  EXPECT_TRUE(has("coach hall"));
}

TEST_F(ViewWalk, YouthPlayersEarnTheirBonusOnlyInCompetitionsThatCountIt) {
  const char* const kYouth = R"({"playerId":7,"position":1,"academyStatus":1,"clubAdd":7,"extraAdd":1})";
  CountingView* view = open(make<CountingView>(SquadViewKind{.bonus = {.youth = true}}));
  view->show(lineupOf(kYouth, {.extras = true}));
  // The view counts youth bonuses in both calls. What differs is the form: without extras the
  // value is 0, even though the entry is the same and an earlier call had set 100.
  EXPECT_EQ(std::tuple(view->bonus().club, view->bonus().value), std::tuple(kYouthBonusId, 100));
  view->show(lineupOf(kYouth));
  EXPECT_EQ(view->bonus().value, 0);
}

TEST_F(GameTest, PlayersOfAShownLineupAreReadInTheFormOfTheirResponse) {
  // Two entries claim position 1, and the first lacks a number and card fields, as does the
  // second. This shows the replacement and the defaults at once: a missing number becomes -1, or 0
  // if noNumber says so.
  const char* const kEntries = R"({"playerId":10030201,"position":1},{"playerId":10007915,"position":1},
                                  {"playerId":10030202,"position":2,"number":0,"cardType":2,"cardNum":3})";
  const ShownLineup plain = lineupOf(kEntries);
  const ShownLineup other = lineupOf(kEntries, {.specialClub = 20508, .noNumber = 0, .bookings = true});
  ASSERT_EQ(plain.players.count(), 2) << "the later of two on one position stays";
  EXPECT_EQ(plain.players.at(1)->getClubAdd(), user().teamInfo.getIcon());
  EXPECT_EQ(other.players.at(1)->getClubAdd(), 20508);
  EXPECT_EQ(plain.players.at(1)->getNumber(), -1);
  EXPECT_EQ(other.players.at(1)->getNumber(), 0);
  EXPECT_EQ(plain.players.at(2)->getCardType(), 0);
  EXPECT_EQ(std::pair(other.players.at(2)->getCardType(), other.players.at(2)->getCardNum()), std::pair(2, 3));
  EXPECT_EQ(other.players.at(1)->getCardNum(), -1);

  Dictionary<PlayerInstanceVo> players = plain.players;
  // A playerList that is not an array is refused and leaves the dictionary as it was, whereas a
  // valid list replaces its whole content.
  EXPECT_FALSE(readShownPlayers(parseJson(R"({"playerList":0})"), players));
  EXPECT_EQ(players.count(), 2);
  // The playerReformAdd entry reaches its player by id and uid. For type 6, addValue2 becomes the
  // grow type and addValue3 the comment base.
  EXPECT_TRUE(readShownPlayers(parseJson(R"({"playerList":[{"id":"5","uid":"u","playerId":10030201,"position":3}],
      "playerReformAdd":[{"playerId":"5","uid":"u","type":6,"addValue2":4,"addValue3":77}]})"),
                               players));
  ASSERT_EQ(players.count(), 1);
  EXPECT_EQ(std::pair(players.at(3)->getGrowType(), players.at(3)->getCommentBase()), std::pair(4, 77));
}

}  // namespace
