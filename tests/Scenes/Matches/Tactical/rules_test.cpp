/*
 * Tests the rules of the tactical maps on plain data, without a server: which way the hero takes,
 * what the team sees, how a block is drawn and how a large value is written. Roads builds a small
 * map that its tests then close or fog block by block, while the views are computed from single
 * blocks.
 */
#include "Scenes/Matches/Tactical/TacticalMapBlock.h"
#include "Scenes/Matches/Tactical/TacticalRoads.h"
#include "Scenes/Matches/Tactical/TacticalSecondMapBlock.h"
#include "Scenes/Matches/Tactical/TacticalValue.h"
#include "engine/base/text.h"
#include "engine/draw/label.h"
#include "tests/driver/game_test.h"

namespace {

using Way = std::vector<int>;

// The corner of the map: 41, 42 and 43 in the first row, 57 and 58 between them in the second, 73 alone above 57.
class Roads : public testing::Test {
 protected:
  // The entries "x" and "999" of block 57 are no number and no existing block, and the search has
  // to pass over them. Block 73 names 57 but 57 does not name 73, which makes that road one-way.
  Roads() {
    const std::pair<int, const char*> next[] = {{41, "42#57"},          {42, "41#43#57#58"}, {43, "42#58"},
                                                {57, "41#42#58#x#999"}, {58, "57#42#43"},    {73, "57"}};
    for (const auto& [id, others] : next) {
      TacticalMapBlockVo& block = blocks_.need(id);
      block.setId(id);
      block.setBlockNo(id - 40);
      block.setAdjacentPoint(others);
      block.setBlockType(TacticalRoads::kRoad);
      block.setIsWalk(true);
    }
  }
  Way from41To43() { return TacticalRoads(blocks_).findWay(41, 43); }
  TacticalRoads::Blocks blocks_;
};

TEST_F(Roads, TheHeroTakesTheShortestOpenRoad) {
  // A way leaves out the block where the hero stands and includes the goal.
  EXPECT_EQ(from41To43(), (Way{42, 43}));
  blocks_.at(42)->setBlockType(2);
  EXPECT_EQ(from41To43(), (Way{57, 58, 43}));
  blocks_.at(42)->setBlockType(TacticalRoads::kRoad);
  blocks_.at(42)->setIsWalk(false);
  EXPECT_EQ(from41To43(), (Way{57, 58, 43})) << "not through the fog";
  blocks_.at(58)->setBlockType(10);
  // Block 42 is still fogged and 58 is now closed, so both ways are cut. No way is an empty list,
  // as it is for a goal that does not exist.
  EXPECT_EQ(from41To43(), Way{});
  EXPECT_EQ(TacticalRoads(blocks_).findWay(41, 999), Way{});
}

// An event is not walked onto, so the way ends one block earlier. From 42 nothing remains to be
// walked, and the list is empty although the goal can be reached.
TEST_F(Roads, TheHeroStopsBeforeAnEvent) {
  blocks_.at(43)->setBlockType(2);
  EXPECT_EQ(from41To43(), Way{42});
  blocks_.at(43)->setIsWalk(false);
  EXPECT_EQ(from41To43(), Way{42}) << "also in the fog";
  EXPECT_EQ(TacticalRoads(blocks_).findWay(42, 43), Way{}) << "the hero is already beside the event";
}

TEST_F(Roads, ARoadCanBeOpenInOneDirectionOnly) {
  const TacticalRoads roads(blocks_);
  EXPECT_TRUE(roads.isNear(73, 57));
  EXPECT_FALSE(roads.isNear(57, 73));
  EXPECT_EQ(roads.findWay(57, 73), Way{});
}

TEST_F(Roads, TheTeamSeesTwoStepsFromItsRoad) {
  const TacticalRoads roads(blocks_);
  EXPECT_EQ(roads.within(41, 1), (Way{42, 57}));
  // From 73 the first step leads to 57 and the second to 41, 42 and 58. Block 43 would be the
  // third.
  const std::set<int> seen = roads.seenFrom("73");
  for (const int id : {73, 57, 41, 42, 58}) EXPECT_TRUE(seen.contains(id)) << id;
  EXPECT_FALSE(seen.contains(43));
}

// The hero stands in row 5 and can go on to 12 and 13. Block 1 in row 6 must not count as
// reachable just because "12#13" contains the character 1. In row 9 an event with visibility 1 is
// shown, and with 2 it is not.
TEST(CampaignBlock, ABlockIsDrawnByItsEventAndItsDistanceFromTheHero) {
  using Block = TacticalMapBlock;
  TacticalMapBlockVo hero;
  hero.setBlockLayer(5);
  hero.setRearPoint("12#13");
  const struct {
    int id, row, type;
    bool walked;
    int visible;
    Block::View view;
  } cases[] = {{1, 1, 0, true, 0, Block::kWalked},      {9, 5, 0, false, 0, Block::kPassed},
               {12, 6, 0, false, 0, Block::kNext},      {14, 6, 0, false, 0, Block::kAhead},
               {12, 6, 2, false, 0, Block::kReachable}, {14, 6, 2, false, 0, Block::kShown},
               {1, 6, 2, false, 0, Block::kShown},      {20, 7, 4, false, 0, Block::kShown},
               {30, 9, 4, false, 1, Block::kShown},     {30, 9, 4, false, 2, Block::kAhead}};
  for (const auto& one : cases) {
    TacticalMapBlockVo block;
    block.setId(one.id);
    block.setBlockLayer(one.row);
    block.setBlockType(one.type);
    block.setIsWalk(one.walked);
    block.setEventVisible(one.visible);
    EXPECT_EQ(Block::viewOf(block, hero), one.view) << one.id << " in row " << one.row;
  }
}

TEST(CampaignBlock, AVisibleEventIsShownThroughTheFog) {
  using Block = TacticalSecondMapBlock;
  TacticalMapBlockVo block;
  for (const auto& [visible, view] :
       {std::pair(0, Block::kHidden), {1, Block::kHidden}, {2, Block::kFogged}, {3, Block::kFogged}}) {
    block.setEventVisible(visible);
    EXPECT_EQ(Block::viewOf(block), view) << visible;
  }
  // The block still has visibility 3 here, but having been walked outweighs it.
  block.setIsWalk(true);
  EXPECT_EQ(Block::viewOf(block), Block::kOpen);
}

class CampaignValue : public GameTest {};

// Digits are cut off, not rounded: 123456 gives 123 and 4, although 123.456 is nearer to 123.5.
// With four digits before the point, as in 1234567, nothing follows it.
TEST_F(CampaignValue, LargeValuesAreShortenedToFourDigitsAroundTheirPoint) {
  const std::pair<long long, std::vector<std::string>> cases[] = {
      {9999, {"9999"}}, {12345, {"12", "34"}}, {123456, {"123", "4"}}, {1234567, {"1234"}}, {-5, {"-5"}}};
  for (const auto& [value, digits] : cases) {
    std::vector<std::string> shown;
    const auto view = make<TacticalValue>(value);
    // Just the labels with digits are collected. The point between them is another kind of node.
    for (const Ref<Node>& part : view->children())
      if (const auto* label = as<AtlasLabel>(part.get())) shown.push_back(label->text());
    EXPECT_EQ(shown, digits) << value;
  }
}

}  // namespace
