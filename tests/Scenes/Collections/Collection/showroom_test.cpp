/*
 * Tests the equipment showroom: its four exhibits, the activation of positions and the rewards for
 * collection levels. Most tests log in as the veteran, push the showroom as a sub-layer and go
 * into an exhibit or the reward pop-up, then compare requests, totals and red dots. The dots are
 * TipItem nodes, fed by a set of bits in TipUtil and by what the server says. The last test checks
 * the choice of the opening row without any screen.
 */
#include "Scenes/Collections/Collection/EquipCollectionPops.h"
#include "Scenes/Collections/Collection/EquipShowRoomLayer.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Util/Team/EquipCollection.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Equipment/EquipCraft/craft_fixture.h"

namespace {

struct ShowRoomTest : EquipCraftTest {
  void openShowRoom() {
    LayerController::getInstance()->pushSubLayer(make<EquipShowRoomLayer>());
    step(0.5f);
  }
  bool lit(const std::string& dot) { return node<TipItem>(dot)->getIsVisible(); }
  // Gives one character for each exhibit from 1 to 4, '+' for a lit dot and '-' for a dark one.
  std::string litExhibits() {
    std::string dots;
    for (int exhibit = 1; exhibit <= 4; ++exhibit) dots += lit(formatted("exhibit dot %d", exhibit)) ? '+' : '-';
    return dots;
  }
};

TEST_F(ShowRoomTest, EachExhibitShowsItsKindAndItsDot) {
  startVeteran();
  // Each bit belongs to a kind, not to a place on screen: 9 is 1 + 8, so kinds 1 and 4. Exhibits 1
  // to 4 show kinds 4, 3, 1 and 2, hence the first and the third are lit.
  TipUtil::getInstance()->setEquipAchieveiTip(9);
  openShowRoom();
  EXPECT_EQ(litExhibits(), "+-+-");
  std::string kinds;
  for (int exhibit = 1; exhibit <= 4; ++exhibit) {
    press(formatted("btn%d", exhibit));
    kinds += net().last("2244")["type"].asString();
    press("back");
  }
  EXPECT_EQ(kinds, "4312");
  // The visits have loaded the exhibits, and the dots now follow the server's data instead of the
  // 9 set above.
  EXPECT_EQ(litExhibits(), "++++");
  press("btn_text_phb");
  EXPECT_EQ(net().count("2246"), 1);
}

TEST_F(ShowRoomTest, OneKeyActivatesAllThatTheClubHolds) {
  // Without any piece 3117, position 114 cannot be activated, so the exhibit ends at 7 of 8 and
  // not at 100%.
  startVeteran(
      "for id, piece in pairs(club.equipment) do if piece.equipmentId == 3117 then removeEquipment(id) end end");
  openShowRoom();
  press("btn3");
  EXPECT_FALSE(node<Control>("activate 114")->isEnabled());
  tapTwice("yjjh", "2245");
  // An id of 0 asks for all held positions in one request.
  EXPECT_EQ(net().last("2245")["id"].asString(), "0");
  EXPECT_EQ(text("collect") + " " + text("dot") + text("per"), "155 7/8(87.5%)");
  EXPECT_FALSE(canTap("yjjh") || has("activate 113"));
  // Row 1's bonus is still dimmed, to about 30% of 255, while row 2's is shown in full.
  EXPECT_EQ(node<Widget>("row 1")->get("add")->opacity(), 76);
  EXPECT_EQ(node<Widget>("row 2")->get("add")->opacity(), 255);
  EXPECT_EQ(user().getEquipCollectAdd(1, 8), 14 + 16 + 18);
  press("back");
  EXPECT_EQ(litExhibits(), "++-+");
}

TEST_F(ShowRoomTest, AFailedActivationLeavesThePositionOpen) {
  startVeteran();
  openShowRoom();
  press("btn3");
  // Two kinds of trouble and two buttons make the four requests counted at the end. None of them
  // may change a position or the points.
  for (const auto trouble : {TestNet::Trouble::Refused, TestNet::Trouble::EmptyData}) {
    net().trouble("2245", trouble);
    for (const char* button : {"activate 113", "yjjh"}) pressAndWait(button, 1);
    EXPECT_EQ(equipCollection::stateOf(user().equipCollectDic, 1, 1, 1), equipCollection::kActivated);
    EXPECT_EQ(equipCollection::stateOf(user().equipCollectDic, 1, 1, 3), equipCollection::kHeld);
    EXPECT_EQ(text("collect"), "125");
  }
  EXPECT_EQ(net().count("2245"), 4);
}

TEST_F(ShowRoomTest, ASummaryWithoutPositionsShowsZeroPercent) {
  startVeteran();
  // The summary has no positions and a sum of 0, so a plain division for the percentage would have
  // nothing to divide by.
  net().answer("2242", R"({"code":200,"data":{"propNum":0,"userNum":0,"sumNum":0}})");
  openShowRoom();
  EXPECT_EQ(text("dot") + text("per"), "0/0(0.0%)");
  EXPECT_EQ(node<LoadingBar>("ProgressBar")->percent(), 0);
}

TEST_F(ShowRoomTest, TheRedDotDisappearsWithTheLastReward) {
  startVeteran();
  const int diamonds = user().teamInfo.getDiamond();
  openShowRoom();
  press("btn_view");
  const auto claim = [this](const char* row) { pressIn(row, "btn"); };
  // The refused claim must leave row 3 ready, because the same row is claimed again below. Its
  // reward is then paid once: 150 and 200 diamonds for the two rows.
  net().trouble("2243", TestNet::Trouble::Refused);
  claim("row 3");
  net().trouble("2243", TestNet::Trouble::None);
  claim("row 3");
  EXPECT_TRUE(lit("award dot"));
  claim("row 4");
  EXPECT_FALSE(lit("award dot"));
  EXPECT_TRUE(node<Widget>("row 4")->get("get")->isVisible());
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds + 150 + 200);
}

TEST(CollectionLevels, TheListOfLevelsOpensAtTheFirstReadyRewardOrTheNextLevel) {
  // A status of 1 is a ready reward: "22110" opens at index 2, the first of them. Without one, the
  // first level not yet reached counts: 40 points reach the fourth level, so index 4. When all is
  // claimed, the result is the number of levels, one past the last index.
  const struct {
    std::string_view statuses;
    int points, row;
  } cases[] = {{"22110", 45, 2}, {"2222000", 40, 4}, {"000", 9, 0}, {"22", 99, 2}};
  for (const auto& c : cases) {
    EquipLevelPop::Levels levels;
    for (const char status : c.statuses) {
      levels.push_back(make<EquipAchieveLevelVo>());
      levels.back()->setStatus(status - '0');
      // The size already includes the new level, so the levels ask for 10, 20, 30 and so on.
      levels.back()->setCollect(10 * static_cast<int>(levels.size()));
    }
    EXPECT_EQ(EquipLevelPop::rowThatMatters(levels, c.points), c.row) << c.statuses;
  }
}

}  // namespace
