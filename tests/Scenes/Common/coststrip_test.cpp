/*
 * Tests the strip that sets the costs of an order against what the club owns, and the card slot
 * that invites a choice while it is empty. Costs are set first, then askCounts fetches the owned
 * numbers, and only after the response do enough and lacking give their verdict.
 */
#include "Scenes/Common/Goods/CostStrip.h"

#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "tests/driver/game_test.h"

namespace {

TEST_F(GameTest, AListOfCostsNamesTheMissingItem) {
  CostStrip* strip = show(make<Layer>())->add(make<CostStrip>(), 320, 400);
  strip->setCosts(costsOf("981-3#982-2"));
  // This 9 must not survive: the response lists only 981, so 982 drops to 0.
  strip->setCount(982, 9);
  net().answer("1186", R"({"code":200,"data":{"list":[{"id":981,"num":3}]}})");
  strip->askCounts();
  // Asking again while the first request is under way sends nothing new.
  strip->askCounts();
  step(0.5f);
  EXPECT_EQ(net().count("1186"), 1);
  EXPECT_EQ(net().last("1186")["propId"].asString(), "981-982");
  EXPECT_EQ(text("cost 981") + " " + text("cost 982"), "3/3 0/2");
  EXPECT_NE(node("cost 981")->color(), node("cost 982")->color());
  ASSERT_FALSE(strip->enough());
  EXPECT_EQ(strip->lacking()->item, 982);

  // A refused request must not make the strip report a shortage.
  net().trouble("1186", TestNet::Trouble::Refused);
  strip->setCosts({{981, 1}});
  strip->askCounts();
  step(0.5f);
  EXPECT_TRUE(strip->enough());
}

TEST_F(GameTest, AnEmptyCardSlotShowsThatACardCanBeChosen) {
  auto* slot = show(make<Layer>())->add(make<CardSlot<CardItem>>(), 320, 400);
  step(0.3f);
  EXPECT_NEAR(node("choose")->scaleX(), 0.9f, 0.02f);
  slot->show(make<ConfigCardItem>());
  EXPECT_FALSE(has("choose"));
  slot->clear();
  EXPECT_TRUE(has("choose"));
}

}  // namespace
