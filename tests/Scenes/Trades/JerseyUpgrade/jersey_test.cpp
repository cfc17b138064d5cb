/*
 * Checks the upgrade of a piece of equipment, from choosing the piece and its result to the
 * changed club. The tests pick a free piece through the list, press "shengji" and compare the
 * request with the club, the button and the shown numbers. Request 2101 loads the page, 2102
 * upgrades and 1186 is the one that the test about materials lets fail. Bag entry 717 and the
 * coins are set by script, so that a test decides itself whether an upgrade can be paid.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Trades/JerseyUpgrade/JerseyListLayer.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"

namespace {

struct JerseyUpgrade : GameTest {
  void enter(const std::string& prepare = "") {
    playAs(Account::Manager, prepare);
    user().setHelpStep(100);
    showHome();
    openScreen("JerseyUpgradeLayer");
    step(1);
  }
  // Finds the first piece of this kind that no player wears and gives its id, or 0 if there is
  // none.
  long long free(int eid) {
    for (auto [id, piece] : user().equipmentDic)
      if (piece.getEid() == eid && piece.getPid() == 0) return id;
    return 0;
  }
  // Needs a free piece of this kind in the club. The row is found by the piece's name, so that the
  // tick belongs to this piece and not to the first in the list.
  void give(int eid) {
    press("given piece");
    const std::string row = user().equipmentDic.at(free(eid))->getName();
    scrollTo(row, "picks");
    press(rowOf(row)->find<Widget>("tick"));
    press("queding");
  }
  // Climbs from the label to the nearest ancestor that also contains a tick, which is the whole
  // row; null if no ancestor does.
  Node* rowOf(const std::string& name) {
    Node* row = node(name);
    while (row && !row->find<Widget>("tick")) row = row->parent();
    return row;
  }
};

TEST_F(JerseyUpgrade, AnUpgradedPieceKeepsItsIdentificationBonus) {
  enter(
      "club.bag[717] = 90 club.coin = 5000000 "
      "for _, piece in pairs(club.equipment) do if piece.equipmentId == 3115 and piece.playerId == 0 then "
      "piece.authType = 5 piece.authValue = 15 end end");
  // Both are read before the upgrade: afterwards the piece has another kind, 4116, and could not
  // be found by 3115, while its id stays the same.
  const long long id = free(3115), coins = user().teamInfo.getCoin();
  give(3115);
  EXPECT_EQ(net().count("2101"), 1) << "the page is not loaded again after the list";
  press("new piece");
  EXPECT_TRUE(shows("冠军疾风战靴·极")) << "not the piece that is given";
  EXPECT_FALSE(shows("大师疾风战靴"));
  back();
  step(0.5f);
  EXPECT_EQ(net().count("2101"), 2);
  press("shengji");
  EXPECT_EQ(sent("2102", "eqId"), std::to_string(id));
  const EquipmentInstanceVo* piece = user().equipmentDic.at(id);
  ASSERT_TRUE(piece);
  EXPECT_EQ(piece->getEid(), 4116);
  EXPECT_EQ(piece->getStar(), 6);
  EXPECT_EQ(piece->getAuthValue(), 15);
  EXPECT_EQ(user().teamInfo.getCoin(), coins - 600000);
  step(3);
  // The choice is cleared after an upgrade, so the button closes until another piece is given.
  EXPECT_FALSE(node<ControlButton>("shengji")->isEnabled());
  EXPECT_EQ(text("timeNumLa"), "4");
  expectSameAfterNewLogin(*this);
}

TEST_F(JerseyUpgrade, OneOfSeveralResultsHasToBeChosen) {
  enter("club.bag[717] = 90");
  give(3114);
  // Several results are possible for this piece, so giving it is not enough to open the button.
  EXPECT_FALSE(node<ControlButton>("shengji")->isEnabled());
  press("new piece");
  press(rowOf("专业磐石战靴")->find<Widget>("tick"));
  press("queding");
  press("shengji");
  EXPECT_EQ(sent("2102", "changeId"), "590001");
  expectSameAfterNewLogin(*this);
}

TEST_F(JerseyUpgrade, AnUpgradeWithoutMaterialsOrAttemptsSendsNothing) {
  // In the second case materials and coins are plentiful, so the used-up attempts alone can stop
  // the upgrade.
  const struct {
    const char *club, *textKey;
  } cases[] = {{"club.bag[717] = 1", "no_enough_props"},
               {"club.bag[717] = 90 club.coin = 5000000 club.jerseyUpgrades = 6", "no_shengji_times"}};
  for (const auto& [club, textKey] : cases) {
    enter(club);
    give(3115);
    press("shengji");
    EXPECT_TRUE(shows(texts::surpriseconvert(textKey)));
    EXPECT_EQ(net().count("2102"), 0);
  }
}

TEST_F(JerseyUpgrade, APieceChosenBeforeThePageIsLoadedStaysChosen) {
  // Set before entering, so that the first load of the page fails and the piece is chosen on a
  // page without data.
  net().troubleOnce("2101", TestNet::Trouble::Refused);
  enter("club.bag[717] = 90 club.coin = 5000000");
  give(3115);
  step(10);
  press("shengji");
  EXPECT_EQ(net().count("2102"), 1);
}

TEST_F(JerseyUpgrade, AResponseWithoutThePieceClearsTheChoice) {
  enter("club.bag[717] = 90 club.coin = 5000000");
  give(3115);
  // The answer has counters but no piece. The client cannot know what became of the equipment, so
  // it marks its list for a reload and drops the choice.
  answerWith(2102, R"({"countDown":9,"maxNum":5,"curNum":1})");
  const int diamonds = user().teamInfo.getDiamond();
  press("shengji");
  step(3);
  EXPECT_EQ(user().getEquiptSyncFlag(), 1);
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds);
  EXPECT_FALSE(node<ControlButton>("shengji")->isEnabled());
}

TEST_F(JerseyUpgrade, WornAndLockedPiecesAreNotOffered) {
  enter("for _, piece in pairs(club.equipment) do if piece.playerId == 0 then piece.lock = 1 end end");
  press("given piece");
  EXPECT_TRUE(has("empty"));
  press("queding");
  EXPECT_TRUE(has("given piece"));
}

TEST_F(JerseyUpgrade, TheListIsSortedByStarsLevelAndCategory) {
  const auto score = JerseyListLayer::getCategoryEquipScore;
  EXPECT_GT(score(true, 1, 4, 1, 10), score(false, 6, 7, 70, 900));
  EXPECT_GT(score(false, 1, 6, 1, 10), score(false, 6, 5, 10, 900));
  EXPECT_GT(score(false, 1, 5, 11, 10), score(false, 6, 5, 10, 900));
  // The value fits 5 x 10,000,000 for the stars, 46 x 100,000 for the level, 6 x 1,000 for the
  // category and 115 for the last argument.
  EXPECT_EQ(score(false, 6, 5, 46, 115), 54'606'115);
}

TEST_F(JerseyUpgrade, MaterialsThatCouldNotBeLoadedAreRequestedAgain) {
  enter("club.bag[717] = 90 club.coin = 5000000");
  for (const auto trouble : {TestNet::Trouble::Refused, TestNet::Trouble::NoConnection}) {
    net().troubleOnce("1186", trouble);
    give(3115);
    step(15);
    press("shengji");
    // After the failed load the press sends no upgrade; the materials have to appear instead, 90
    // owned of 36 needed.
    EXPECT_EQ(net().count("2102"), 0);
    EXPECT_TRUE(shows("90/36"));
  }
}

}  // namespace
