/*
 * Tests the filter pops of the guide and the filter records behind them. A pop works on a record
 * that the test owns, so the record has to outlive the pop. Ticks reach the record only on
 * confirmation, which also posts the name of the panel that has to refresh. The last test leaves
 * out the pop and checks directly which players a record lets through.
 */
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Catalogue/GuideFilterPop.h"
#include "tests/driver/game_test.h"

namespace {

struct FilterPopTest : GameTest {
  void open(GuideFilter& record, bool hideStars = false) {
    show(make<Layer>());
    GuideFilterPop::show(record, hideStars);
    step();
  }
  // Several groups have boxes with the same name, so the search starts at the title of the group.
  CheckBox* box(const char* title, const char* name) { return node<Widget>(title)->get<CheckBox>(name); }
};

TEST_F(FilterPopTest, AFilterIsAppliedOnlyByOkAndNeverWithAnEmptyGroup) {
  GuideFilterLineupPlayer record;
  open(record);
  tap("club2");
  tap("btn_cancel");
  EXPECT_FALSE(record.narrows());
  EXPECT_EQ(posted("GuideLineupPanel"), 0);

  open(record);
  CheckBox *all = box("img_title_bg2", "quanxuan"), *reset = box("img_title_bg2", "chongzhi");
  // While the whole group is ticked, this box is locked: the way to an empty group is the other
  // box, "chongzhi".
  EXPECT_TRUE(all->isSelected() && !all->isTouchable());
  tap(reset);
  // An empty group would let nothing through, so it blocks confirmation.
  EXPECT_FALSE(canTap("btn_confirm"));
  EXPECT_TRUE(!all->isSelected() && !reset->isTouchable());
  tap("pos_6");
  EXPECT_FALSE(reset->isSelected());
  // Unticking the only position empties the group again, and "chongzhi" ticks itself.
  tap("pos_6");
  EXPECT_TRUE(reset->isSelected());
  tap("pos_2");
  // Two taps take the club out and put it back. The group is complete again, so its "quanxuan"
  // must be ticked once more.
  tap("club15");
  tap("club15");
  EXPECT_TRUE(box("img_title_bg1", "quanxuan")->isSelected());
  tap("btn_confirm");
  EXPECT_EQ(posted("GuideLineupPanel"), 1);
  EXPECT_TRUE(record.clubs.all() && record.positions.has(2) && !record.positions.has(6));
  EXPECT_FALSE(has("btn_confirm"));
}

TEST_F(FilterPopTest, StarsThatAreHiddenInTheFilterStayAsTheyWere) {
  GuideFilterPlayer record;
  record.stars.set(2, false);
  // The hidden stars can't be seen here, but star 2, switched off before, must still be off after
  // confirmation.
  open(record, true);
  EXPECT_FALSE(has("star_1"));
  tap("btn_confirm");
  EXPECT_EQ(posted("GuidePlayerPanel"), 1);
  EXPECT_TRUE(record.stars.has(1) && !record.stars.has(2));
}

TEST_F(FilterPopTest, TheFiltersForCoachesAndClerksCanUntickAll) {
  GuideFilterCoach coaches;
  open(coaches);
  // Unlike in the lineup filter, "quanxuan" itself can be unticked here, which empties the group
  // until a type is tapped.
  tap("quanxuan");
  EXPECT_FALSE(canTap("ok"));
  tap("type_3");
  tap("ok");
  EXPECT_EQ(posted("GuideCoachPanel"), 1);
  EXPECT_TRUE(coaches.types.passes(3) && !coaches.types.passes(1));

  GuideFilterClerk clerks;
  open(clerks);
  tap("quanxuan");
  EXPECT_FALSE(canTap("btn_confirm") || node<CheckBox>("chongzhi")->isSelected());
  tap("type_4");
  tap("btn_confirm");
  EXPECT_EQ(posted("GuideClerkPanel"), 1);
  EXPECT_TRUE(clerks.departments.passes(4) && !clerks.departments.passes(3));
}

TEST_F(FilterPopTest, EquipmentIsFoundByCategoryInitialStarsAndName) {
  GuideFilterEquip record;
  open(record);
  tap("star_1");
  tap("type_3");
  type("search", "ee");
  tap("btn_confirm");
  // The taps took one star option and type 3 out of full groups, so initial star 7 and category 3
  // fail. The search respects case: "Speed" contains "ee", "SPEED" doesn't.
  const struct {
    int category, initStar;
    const char* name;
    bool passes;
  } cases[] = {{1, 6, "Speed", true}, {1, 7, "Speed", false}, {3, 6, "Speed", false}, {1, 6, "SPEED", false}};
  for (const auto& c : cases) {
    EquipmentInstanceVo piece;
    piece.setCategory(c.category);
    piece.setInitStar(c.initStar);
    piece.setName(c.name);
    EXPECT_EQ(record.passes(piece), c.passes) << c.category << ' ' << c.initStar << ' ' << c.name;
  }
}

TEST(GuideFilter, PlayersPassByBonusClubPositionAndStars) {
  GuideFilterLineupPlayer record;
  record.clubs.setAll(false);
  for (const int option : {10, 15}) record.clubs.set(option, true);
  record.positions.set(2, false);
  record.stars.set(1, false);
  // Each failing case differs from the first in one field, so a failure points to one criterion.
  // Options are not the raw values: with position option 2 off, position 3 fails and position 2
  // passes; with star option 1 off, star 8 fails and star 7 passes.
  const struct {
    int club, position, star;
    bool passes;
  } cases[] = {{20505, 2, 7, true},  {20504, 2, 7, false}, {21000, 8, 1, true},
               {20900, 2, 7, false}, {20505, 3, 7, false}, {20505, 2, 8, false}};
  for (const auto& c : cases) {
    PlayerInstanceVo player;
    player.setClubAdd(c.club);
    player.setSelfPosition(c.position);
    player.setStar(c.star);
    EXPECT_EQ(record.passes(player), c.passes) << c.club << ' ' << c.position << ' ' << c.star;
  }
}

}  // namespace
