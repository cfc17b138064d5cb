/*
 * Walks through the tactics tab as a user would and checks the bit rules behind its boxes. The
 * walk tests press boxes and presets, then compare the request 1492 with the user data and the
 * server state. Failures are switched on for single requests, so a test has to switch them off
 * again before it expects a save or a load to work.
 */
#include "Scenes/Squads/Lineup/TacticsRules.h"
#include "engine/ui/widgets.h"
#include "tests/Scenes/Squads/Lineup/lineup_fixture.h"

namespace {

TEST_F(LineupWalk, AChangedPresetBecomesTheCustomTacticAndIsSaved) {
  openLineup("zs");
  EXPECT_TRUE(node<CheckBox>("nzs_icon2")->isSelected());
  EXPECT_FALSE(canTap("baocun"));
  press("atk box 1");
  press("cancel");
  EXPECT_FALSE(node<CheckBox>("atk box 1")->isSelected());
  // Cancelling left the preset untouched, so the same box is pressed again, this time accepting
  // the change to the custom tactic. Box 3 is then ticked along with box 1, and together with box
  // 2 they make the 7 sent below (1 + 2 + 4).
  press("atk box 1");
  press("ok");
  EXPECT_TRUE(node<CheckBox>("nzs_icon0")->isSelected());
  EXPECT_TRUE(node<CheckBox>("atk box 3")->isSelected());
  EXPECT_FALSE(node<CheckBox>("atk box 5")->isTouchable());
  press("nzs_type2");
  press("def box 4");
  // A detour over a preset must not lose the custom values: the request below still carries 7 and
  // 4.
  press("nzs_icon3");
  press("nzs_icon0");
  press("baocun");
  const Json::Value sent = net().last("1492");
  for (const auto& [name, value] : {std::pair{"type", "100"},
                                    {"atkPosition", "7"},
                                    {"defPosition", "4"},
                                    {"zzPosition", "4"},
                                    {"luaMatchStatus", "1"}})
    EXPECT_EQ(sent[name].asString(), value) << name;
  EXPECT_EQ(user().teamInfo.getDefTactics(), 5);
  EXPECT_EQ(onServer("loginParts({}, club).coach.defTactics"), 5) << "the next login brings it too";
  EXPECT_FALSE(canTap("baocun"));
}

TEST_F(LineupWalk, LeavingTheTacticsTabOffersToSaveChangesAndWaitsForTheResponse) {
  openLineup("zs");
  press("nzs_icon1");
  press("nzs_icon2");
  EXPECT_FALSE(canTap("baocun")) << "the saved one again";
  press("nzs_icon1");
  net().trouble("1492", TestNet::Trouble::Refused);
  press("md");
  press("ok");
  EXPECT_EQ(editor()->currentTab(), SquadEditor::kTactics);
  net().trouble("1492", TestNet::Trouble::None);
  // The tab change that was refused with the save is forgotten, so this save leaves the tactics
  // open.
  press("baocun");
  EXPECT_EQ(editor()->currentTab(), SquadEditor::kTactics) << "the save button does not open the other tab";
  EXPECT_FALSE(canTap("baocun"));
  press("nzs_icon3");
  press("md");
  press("ok");
  EXPECT_EQ(net().last("1492")["type"].asString(), "3");
  EXPECT_EQ(editor()->currentTab(), SquadEditor::kList);
}

TEST_F(LineupWalk, ATapLoadsTacticsThatCouldNotBeLoaded) {
  net().trouble("1491", TestNet::Trouble::Refused);
  openLineup("zs");
  net().trouble("1491", TestNet::Trouble::None);
  // The first tap only repeats the failed loading; it takes the second one to choose the preset.
  press("nzs_icon1");
  press("nzs_icon1");
  EXPECT_TRUE(node<CheckBox>("nzs_icon1")->isSelected());
  EXPECT_TRUE(canTap("baocun"));
}

TEST_F(LineupWalk, ATacticOfAnUnknownTypeIsRecognisedByItsValues) {
  onServer("club.tactic.type = 7");
  openLineup("zs");
  EXPECT_TRUE(node<CheckBox>("nzs_icon2")->isSelected());
  press("atk rule 0");
  EXPECT_TRUE(shows(said("lineuprule10")));
}

TEST(TacticsRules, TacticBoxesAreChosenInPairsAndExcludeEachOther) {
  using namespace tactics;
  // In attack and organisation, box n is bit n - 1. Attack boxes 1 and 3 go together, as do 4 and
  // 6, so box 3 on 0 gives 1 + 4 = 5. Box 5 excludes the first pair and box 2 the second: box 2 on
  // 40 (8 + 32) leaves 2. Defence holds a single box number instead of bits.
  const struct {
    Area area;
    int before, box, after;
  } cases[] = {{kAttack, 0, 3, 5},        {kAttack, 7, 1, 2},        {kAttack, 16, 1, 5},
               {kAttack, 5, 4, 45},       {kAttack, 40, 2, 2},       {kDefence, 4, 2, 2},
               {kOrganisation, 0, 4, 10}, {kOrganisation, 14, 2, 4}, {kOrganisation, 20, 1, 5},
               {kOrganisation, 1, 5, 16}};
  for (const auto& [area, before, box, after] : cases) EXPECT_EQ(afterTap(area, before, box), after) << before;
  // Validity is a matter of range: 63 passes although its boxes exclude each other.
  EXPECT_TRUE(isValid(kAttack, 63) && isValid(kOrganisation, 31) && isValid(kDefence, 4));
  EXPECT_FALSE(isValid(kAttack, 64) || isValid(kOrganisation, 32) || isValid(kDefence, 0) || isValid(kDefence, 5));
}

}  // namespace
