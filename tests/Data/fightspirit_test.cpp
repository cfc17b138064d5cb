/*
 * Checks how FightSpiritData turns its tables and its texts of bonuses into totals. Bonuses are
 * written as "kind-sub-amount" and joined by "|". They are summed in an Adds dictionary under the
 * key "kind-sub", which the fixture passes from call to call, so later expectations in a test
 * build on earlier ones. gtest makes a new fixture for each test, so the totals start empty every
 * time.
 */
#include "Data/Items/FightSpiritData.h"

#include <gtest/gtest.h>

#include "tests/Data/databases.h"

namespace {

class FightSpiritTest : public testing::Test {
 protected:
  // Gives -1 for a key that isn't there, so an absent bonus can be told from one that is present
  // with the amount 0.
  int value(const char* key) const { return adds_.has(key) ? adds_.at(key)->getAddValue() : -1; }

  // Declared before data_, so the rows exist by the time getInstance() runs. The npc rows go in as
  // b, a, while the list is expected to start with a.
  Databases databases_{R"(
insert into common_toukon_heat_evolution (id, name, type, quality, initial, property_id) values
  (31, '烈火', 3, 6, '5-1-120', 900), (32, '怒涛', 3, 7, '', 901);
insert into common_toukon_heat_suit (type, count, name, addition) values
  (3, 2, '双魂', '5-1-10'), (3, 4, '四魂', '5-1-20|x|6-2-30|7-2-40'), (4, 2, '空', '');
insert into common_toukon_heat_npc (id, name) values (2, 'b'), (1, 'a');
insert into common_player_data_item (id, item_name) values (5, '射门'), (7, '传球');)"};
  FightSpiritData* data_ = FightSpiritData::getInstance();
  FightSpiritData::Adds adds_;
};

TEST_F(FightSpiritTest, ReadingADefinitionKeepsTheValuesOfAnOwnedSpirit) {
  FightSpiritVo card;
  // Star and experience are set before the read because they belong to the owned card: the
  // definition fills in the name around them and must not reset them.
  card.setStar(5);
  card.setExp(300);
  data_->getFightSpiritInfoById(31, card);
  EXPECT_EQ(card.getName(), "烈火");
  EXPECT_EQ(card.getPropType(), 21);
  EXPECT_EQ(card.getStar(), 5);
  EXPECT_EQ(card.getExp(), 300);
  EXPECT_EQ(data_->getFightSpiritBigIdByType(3), 900);
  EXPECT_EQ(data_->getFightSpiritBigIdByType(9), 0);
  ASSERT_EQ(data_->getAllNpcList().size(), 2u);
  EXPECT_EQ(data_->getAllNpcList()[0]->getName(), "a");
}

TEST_F(FightSpiritTest, EqualBonusesOfASpiritAddUp) {
  // The factor 2 applies to each amount: (120 + 30) * 2 = 300 for "5-1" and 5 * 2 = 10 for "7-2".
  // Entries with two or four parts are skipped, which leaves two keys.
  data_->getProDetal("5-1-120|5-1-30|5-1|1-2-3-4|7-2-5", adds_, 2, false);
  EXPECT_EQ(value("5-1"), 300);
  EXPECT_EQ(value("7-2"), 10);
  EXPECT_EQ(adds_.count(), 2);
  // Asking for names affects only entries made by this call. "5-1" exists already and keeps its
  // empty name while its total goes to 301; "5-2" is new and is named after item 5.
  data_->getProDetal("5-1-1|5-2-8", adds_, 1, true);
  EXPECT_EQ(adds_.at("5-1")->getAddName(), "");
  EXPECT_EQ(adds_.at("5-2")->getAddName(), "射门");
  // With a factor of 0 no entry is made at all, not even one with the amount 0.
  data_->getProDetal("8-8-8", adds_, 0, true);
  EXPECT_FALSE(adds_.has("8-8"));
  EXPECT_EQ(data_->getFightSpiritAddByType(5, 1, &adds_), 301);
  EXPECT_EQ(data_->getFightSpiritAddByType(5, 9, &adds_), 0);
  EXPECT_EQ(data_->getFightSpiritAddByType(5, 1, nullptr), 0);
}

TEST_F(FightSpiritTest, BonusesOfStarsSevenToNineAreSeparated) {
  using Texts = std::array<std::string, 3>;
  // The leading number picks the slot: 7, 8 and 9 go to the first, second and third text, without
  // that number. Leading 6 and 10 are dropped, as is "8-1-1", which lacks a part.
  EXPECT_EQ(data_->makeStarAdd("7-5-1-100|8-5-1-200|9-6-2-50|7-8-1-30|6-1-1-1|10-1-1-1|8-1-1"),
            (Texts{"5-1-100|8-1-30", "5-1-200", "6-2-50"}));
  EXPECT_EQ(data_->makeStarAdd(""), Texts());
}

TEST_F(FightSpiritTest, ASuitGivesItsFirstAndItsLastBonus) {
  FSSuitVo suit;
  suit.setType(3);
  suit.setCount(2);
  data_->getSuitInfo(suit, &adds_, 2);
  EXPECT_EQ(suit.getName(), "双魂");
  EXPECT_EQ(value("5-1"), 20);
  EXPECT_EQ(adds_.count(), 1);
  // The totals carry over: 20 from the first suit plus 20 * 1 gives 40 for "5-1". The middle entry
  // "6-2-30" adds nothing.
  suit.setCount(4);
  data_->getSuitInfo(suit, &adds_, 1);
  EXPECT_EQ(value("5-1"), 40);
  EXPECT_EQ(value("7-2"), 40);  // only the first and the last bonus of a suit count
  EXPECT_EQ(suit.getAddName1(), "传球");
  // No row has the count 6; the name is still that of the row for 4.
  suit.setCount(6);
  data_->getSuitInfo(suit, &adds_, 1);
  EXPECT_EQ(suit.getName(), "四魂");
  suit.setType(4);
  suit.setCount(2);
  data_->getSuitInfo(suit, &adds_, 1);
  // The empty addition still leaves an entry under "0-0" with the amount 0; value() would give -1
  // if there were none.
  EXPECT_EQ(value("0-0"), 0);
}

}  // namespace
