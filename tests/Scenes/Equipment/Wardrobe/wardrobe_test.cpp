/*
 * Checks the wardrobe, where sets of up to six pieces are put together, named, changed, deleted
 * and put on a player. WardrobeTest opens the pop over a bare layer, while the tests on HomeTest
 * push the screen of one set onto the home screen and disturb the connection. The club starts with
 * two sets. The client counts positions from 0 and the server's Lua tables from 1, so
 * wardrobe::at(0) and club.wardrobe[1] are the same set until one side changes.
 */
#include "Scenes/Equipment/Wardrobe/WardrobeEquipLayer.h"
#include "Scenes/Equipment/Wardrobe/WardrobePop.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/support/picks.h"

namespace {

struct WardrobeTest : PickTest {
  static constexpr long long kPlayer = 9000000009;
  void SetUp() override {
    PickTest::SetUp();
    const Ref<Layer> card = push(make<Layer>());
    Pop::overScreen(card.get(), make<WardrobePop>(kPlayer, kClubGear, Call<>()));
    step();
  }
  float pace() const override { return 0.2f; }
  void name(const std::string& text) {
    type("name box", text);
    press("ok");
  }
  // Works as a switch: the first call for a slot puts the piece into the set, and a second one
  // takes it out again.
  void toggleFirst(const std::string& slot) {
    press(slot);
    tickRow("equipment 1");
    press("queding");
  }
};

TEST_F(WardrobeTest, ANewSetIsPutTogetherNamedAndRenamed) {
  press("add set");
  // An empty set cannot be put on, and one that has not been saved has no name to change.
  EXPECT_FALSE(canTap("yyfa") || has("rename"));
  toggleFirst("slot 4");
  toggleFirst("slot 2");
  EXPECT_EQ(text("total 6"), "77") << "with the remould";
  EXPECT_EQ(text("total 8"), "21") << "the identification";
  press("save");
  name("主力射手");
  EXPECT_TRUE(shows("已有同名"));
  // The name is refused before a request is made, and the box stays open for the next one.
  EXPECT_EQ(net().count("2210"), 0);
  name("两件");
  // The parts are slot and piece, in the order of the slots although slot 4 was filled first.
  // Empty slots are left out here, but are zeros in the outfit below.
  EXPECT_EQ(net().last("2210")["eqStr"], "2-9200000055#4-9200000057");
  EXPECT_EQ(wardrobe::at(2)->getWardrobeId(), 3);
  EXPECT_EQ(wardrobe::outfitOf(*wardrobe::at(2)), (Ids{0, 9200000055, 0, 9200000057, 0, 0}));
  EXPECT_TRUE(canTap("yyfa"));

  toggleFirst("slot 3");
  press("save");
  EXPECT_TRUE(shows("已有装备相同")) << "the first set holds these three, in another order";
  toggleFirst("slot 3");
  // Taking the piece out again restores the saved state, so there is nothing to save.
  EXPECT_FALSE(canTap("save"));
  press("rename");
  // The percent sign has to come through as plain text; a name used as a format would be garbled.
  name("%s改");
  press("back");
  EXPECT_TRUE(has("%s改"));
  EXPECT_EQ(onServer("club.wardrobe[3].name"), "%s改");
}

TEST_F(WardrobeTest, ASetGetsTheNameThatIsStillBeingTyped) {
  press("add set");
  toggleFirst("slot 4");
  press("save");
  tap("name box");
  // The keyboard is not confirmed, so "ok" has to take over the unfinished text itself.
  keyboard::type("两件");
  press("ok");
  EXPECT_EQ(sent("2210", "name"), "两件");
}

TEST_F(WardrobeTest, LeavingAChangedSetAsksWhetherToSave) {
  for (const char* answer : {"cancel", "ok"}) {
    // In the second pass this shows that "cancel" sent nothing. The piece in slot 2 is then taken
    // out once more, as the first change was dropped.
    EXPECT_EQ(net().count("2210"), 0);
    press("set 1");
    press("bianjiBtn");
    toggleFirst("slot 2");
    press("back");
    back();
    EXPECT_TRUE(!has("ok") && has("slot 2")) << "the back key only closes the question";
    press("back");
    press(answer);
    EXPECT_TRUE(has("add set"));
  }
  EXPECT_EQ(net().last("2210")["name"], "");
  // Slot 2 is empty now, and the other two of the three pieces remain.
  EXPECT_TRUE(wardrobe::holds(*wardrobe::at(0), {0, 0, 9200000056, 9200000057, 0, 0}));
  EXPECT_EQ(onServer("#club.wardrobe[1].pieces"), 2);
}

TEST_F(WardrobeTest, OnlyTheFirstDeletionNeedsAConfirmationAndTheNextSetIsChosen) {
  EXPECT_FALSE(canTap("deleteBtn"));
  press("set 1");
  press("deleteBtn");
  press("ok");
  // The second set has moved to the first position and is chosen already, so the next deletion
  // needs no selection and asks no question.
  EXPECT_EQ(wardrobe::at(0)->getPresetName(), "替补套装");
  press("deleteBtn");
  EXPECT_EQ(wardrobe::count(), 0);
  EXPECT_FALSE(canTap("deleteBtn"));
  step(3);
  // A tap beside the pop closes it.
  tapAt({320, 30});
  EXPECT_FALSE(has("add set"));
}

TEST_F(HomeTest, AfterALostResponseToADeletionTheNextSetOfTheWardrobeIsKept) {
  openHome();
  LayerController::getInstance()->pushSubLayer(make<WardrobeEquipLayer>(WardrobeTest::kPlayer, 0, kClubGear));
  step(1);
  net().troubleOnce("2213", TestNet::Trouble::Lost);
  // A player who sees the set still there may press again. The server has already deleted it, so
  // of the two sets one must remain after both presses. The question comes only with the first
  // deletion, hence the check for "ok".
  for (int tap = 0; tap < 2 && has("delete"); ++tap) {
    press("delete");
    if (has("ok")) press("ok");
    step(3);
  }
  EXPECT_EQ(onServer("#club.wardrobe"), 1);
}

TEST_F(HomeTest, ASecondDeletionBeforeTheClubIsLoadedAgainSparesTheNextSetOfTheWardrobe) {
  constexpr int kTwoSeconds = 120;
  openHome();
  LayerController::getInstance()->pushSubLayer(make<WardrobeEquipLayer>(WardrobeTest::kPlayer, 0, kClubGear));
  step(1);
  // Holds back the loading of the club, so that the second press falls between the lost response
  // and the fresh data, while the client's positions are out of date.
  net().setSlow("1001", kTwoSeconds);
  net().troubleOnce("2213", TestNet::Trouble::Lost);
  press("delete");
  press("ok");
  press("delete");
  step(5);
  if (has("ok")) press("ok");
  EXPECT_EQ(onServer("#club.wardrobe"), 1);
}

TEST_F(HomeTest, ASavedSetCanBePutOnAfterALostResponseEvenIfItsPositionHasChanged) {
  openHome();
  LayerController::getInstance()->pushSubLayer(make<WardrobeEquipLayer>(WardrobeTest::kPlayer, 1, kClubGear));
  step(1);
  press("slot 2");
  pressIn("equipment 1", "tick");
  press("queding");
  // The second set moves to the first position on the server while the client still edits it under
  // the old one. After the lost response it has to be found again at its new place.
  onServer("table.remove(club.wardrobe, 1)");
  net().troubleOnce("2210", TestNet::Trouble::Lost);
  press("save");
  step(3);
  EXPECT_TRUE(has("替补套装"));
  EXPECT_TRUE(canTap("yyfa"));
}

TEST_F(WardrobeTest, SparePiecesArePutOnWithoutAQuestionAndNotWhenRefused) {
  const EquipmentInstanceVo& spare = *user().equipmentDic.at(9200000066);
  press("set 2");
  net().trouble("2212", TestNet::Trouble::Refused);
  press("yingyonBtn");
  // The reference still points to the same object after each attempt, so the piece must be changed
  // in place and not replaced.
  EXPECT_EQ(spare.getPid(), 0);
  net().trouble("2212", TestNet::Trouble::None);
  press("yingyonBtn");
  EXPECT_EQ(spare.getPid(), kPlayer);
}

TEST_F(WardrobeTest, AFullWardrobeTakesNoMore) {
  while (wardrobe::count() < wardrobe::kMostSets) wardrobe::append("满", 9, {});
  // The sets were appended behind the pop's back. Going into a set and out again, unchanged and
  // thus without a question, brings up the list with all of them.
  press("set 1");
  press("bianjiBtn");
  press("back");
  scrollTo("set 16", "ListView");
  EXPECT_FALSE(has("add set"));
  // Calls the desk directly, since the button is gone: the limit has to hold there too.
  WardrobeDesk(kPlayer, kClubGear).saveNew({1, 0, 0, 0, 0, 0}, {});
  EXPECT_TRUE(shows("最多保存"));
}

}  // namespace
