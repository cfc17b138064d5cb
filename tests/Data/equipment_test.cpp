/*
 * Checks the readers for equipment: definitions, growth and costs, upgrade recipes, and the bonus
 * that a soul gives to the piece it is linked to. The first tests share the rows in kRows, while
 * SoulTest brings its own tables, three pieces and a link between them. Readers write into objects
 * of the caller, so several checks look at what stays, what is cleared and what is left out.
 */
#include <gtest/gtest.h>

#include "Data/Items/CommonEquipUpgradeInfo.h"
#include "Data/Items/CommonEquipmentReformProp.h"
#include "Data/Items/CommonEquipmentSoul.h"
#include "Data/Items/Equipment.h"
#include "Data/Items/EquipmentLevel.h"
#include "tests/Data/databases.h"

namespace {

const char* const kRows = R"(
insert into common_equipment_info (id, name, star, icon, level_limit, relation_id, sort, produce_status) values
  (11, '护腿板', 5, 101, 80, 7, 2, 1), (12, '球鞋', 7, 102, 90, 8, 1, 1), (13, '手套', 3, 103, 60, 9, 0, 0);
insert into common_equipment_level (level, coin) values (1, 10), (2, 20), (3, 30), (4, 40);
insert into common_equipment_star_levelup_cost (star, new_star, coin, add_value, prop) values
  (5, 6, 100, 150, '717-5'), (5, 7, 200, 180, '716-5'), (6, 7, 300, 0, '717-5#713-100'), (7, 8, 400, 0, '717-9'),
  (8, 9, 5000, 0, '601-3#602-4'), (9, 10, 6000, 0, '601-3#601-2#x-1-2');
insert into common_equipment_reform_prop (id, type, min_type, coin) values (1, 1, 4, 10), (2, 2, 4, 20), (3, 3, 4, 30);
insert into common_equipment_upgrade_info (id, out_equip, in_equip) values (5, 1, 9), (6, 2, 9);
)";

TEST(Equipment, ReadingADefinitionKeepsTheValuesOfAnOwnedPiece) {
  Databases databases(kRows);
  EquipmentInstanceVo equipment;
  equipment.setId(900);
  equipment.setLevel(33);
  Equipment::getInstance()->getEquipInfoById(11, equipment);
  EXPECT_EQ(equipment.getName(), "护腿板");
  EXPECT_EQ(equipment.getStar(), 5);
  EXPECT_EQ(equipment.getLevelLimit(), 80);
  EXPECT_EQ(equipment.getRelationId(), 7);
  EXPECT_EQ(equipment.getId(), 900);
  EXPECT_EQ(equipment.getLevel(), 33);
  // No definition has the id 99, so the object keeps what it had.
  Equipment::getInstance()->getEquipInfoById(99, equipment);
  EXPECT_EQ(equipment.getName(), "护腿板");

  Dictionary<EquipmentInstanceVo> atlas;
  Equipment::getInstance()->getAllEquipInfo(atlas);
  // Ordered by the sort column, with 12 before 11. Piece 13 is left out because its produce_status
  // is 0.
  ASSERT_EQ(atlas.keys(), (std::vector<long long>{12, 11}));
  EXPECT_EQ(atlas.at(12)->getLevel(), 1);
  EXPECT_EQ(atlas.at(12)->getRelationId(), 0);

  EquipmentInstanceVo drawn;
  Equipment::getInstance()->getEquipInfoByIcon(102, drawn);
  EXPECT_EQ(drawn.getStar(), 7);
  EXPECT_EQ(drawn.getInitStar(), 0);
}

TEST(Equipment, CostsAndGrowthOfEquipmentFollowTheTables) {
  Databases databases(kRows);
  auto* levels = EquipmentLevel::getInstance();
  const struct {
    int initStar, star, level;
    // Each level above the first adds a tenth of the growth: 100 + 2.5 * 9 = 122.5. From star 5 to
    // 6 the add_value 150 scales this to 22.5 * 1.5 = 33.75. Without a row, as for 1 to 2, nothing
    // is added.
    double value;
  } values[] = {{5, 5, 10, 122.5}, {5, 6, 10, 133.75}, {5, 6, 1, 100}, {1, 2, 10, 100}};
  for (const auto& v : values) EXPECT_DOUBLE_EQ(levels->getAddValue(v.initStar, v.star, 100, 25, v.level), v.value);
  int before = config::queriesRun();
  levels->getAddValue(5, 5, 100, 25, 10);
  // The values for these stars were read in the loop above, so the repeated call must not query
  // again.
  EXPECT_EQ(config::queriesRun(), before);

  // Adds the costs of the levels after the first one, 20 + 30, and leaves out that of level 1
  // itself.
  EXPECT_EQ(levels->getTotalCoinByLevel(1, 3, 0), 50);
  EXPECT_EQ(levels->getTotalCoinByLevel(3, 3, 0), 0);
  // Level 3 costs 30 and level 4 another 40, so 70 is the first amount that reaches 4. Too few
  // coins give 0 rather than the current level, and a surplus stops at the last level.
  const std::pair<int, int> reached[] = {{29, 0}, {30, 3}, {69, 3}, {70, 4}, {5000, 4}};  // from level 2
  for (const auto& [coin, level] : reached) EXPECT_EQ(levels->getMaxUpLevelByCostSatr(coin, 2), level) << coin;

  const std::array<int, 3> evolve[] = {{5, 6, 5}, {5, 7, 0}, {6, 7, 0}, {7, 8, 0}, {1, 2, 0}};
  for (const auto& [star, next, count] : evolve) EXPECT_EQ(levels->getEvolvePropBySatr(star, next), count) << next;
  // Item 601 appears twice, and 3 + 2 makes 5. The part "x-1-2" adds nothing.
  EXPECT_EQ(levels->getTupoPropNum(9, 10, 601), 5);

  Dictionary<Box<int>> items;
  // An entry from before, which the reading has to remove.
  items.set(1, make<Box<int>>(1));
  levels->getTupoPropsByStar(8, 9, items);
  EXPECT_EQ(items.keys(), (std::vector<long long>{601, 602, 713}));
  EXPECT_EQ(items.at(602)->value, 4);
  // The coin cost is entered like an item under the key 713.
  EXPECT_EQ(items.at(713)->value, 5000);
  levels->getTupoPropsByStar(5, 6, items);
  // The row also names 717, which is left out here, so only the coins remain.
  EXPECT_EQ(items.keys(), std::vector<long long>{713});
  levels->getTupoPropsByStar(1, 2, items);
  EXPECT_TRUE(items.empty());
}

TEST(Equipment, UpgradeRecipesAndRemouldCostsAreReadFromTheTables) {
  Databases databases(kRows);
  Dictionary<EquipUpgradeVo> recipes, back;
  CommonEquipUpgradeInfo::getInstance()->getAllEquipUpgradeInfo(recipes);
  CommonEquipUpgradeInfo::getInstance()->getAllEquipBackDic(back);
  EXPECT_EQ(recipes.keys(), (std::vector<long long>{5, 6}));
  EXPECT_EQ(recipes.at(5)->getId(), 0);
  ASSERT_EQ(back.count(), 1);
  // Both recipes use piece 9, which is the key here, so the later row replaces the earlier one.
  EXPECT_EQ(back.at(9)->getOutEquip(), 2);
  Dictionary<EquipRemouldCostVo> first, second;
  CommonEquipmentReformProp::getInstance()->getEquipmentReformProp(first, second);
  // Type 1 goes to the first dictionary and type 2 to the second, with min_type as the key. Type 3
  // goes to neither.
  ASSERT_TRUE(first.count() == 1 && second.count() == 1);
  EXPECT_EQ(second.at(4)->getCoin(), 20);
}

class SoulTest : public testing::Test {
 protected:
  SoulTest() {
    for (auto [id, eid, star, level] : {std::array{1, 50, 8, 1}, {2, 50, 6, 27}, {3, 51, 12, 30}}) {
      auto piece = make<EquipmentInstanceVo>();
      piece->setId(id);
      piece->setEid(eid);
      piece->setStar(star);
      piece->setLevel(level);
      pieces_.set(id, piece);
    }
  }
  // Puts the soul into slot 1 of piece 1 and replaces any earlier link. The soul does not have to
  // exist among the pieces.
  void link(long long soul) {
    auto slots = make<Dictionary<Box<long long>>>();
    slots->set(1, make<Box<long long>>(soul));
    links_.set(1, slots);
  }
  int bonus() { return CommonEquipmentSoul::getInstance()->getEquipAllAdd(*pieces_.at(1), pieces_, links_); }

  Databases databases_{R"(
insert into common_equipment_second_add (id, type, level, piv) values (1, 1, 6, 3), (2, 2, 20, 5), (3, 1, 12, 70), (4, 2, 30, 900);
insert into common_equipment_second_active (id, star, count, piv) values
  (1, 4, 1, 100), (2, 5, 1, 200), (3, 6, 1, 400), (4, 7, 1, 10000), (5, 99, 1, 800), (6, 8, 0, 1000), (7, 9, 2, 20000);)"};
  CommonEquipmentSoul::Pieces pieces_;
  CommonEquipmentSoul::Links links_;
};

TEST_F(SoulTest, ASoulGivesABonusByItsStarsAndLevel) {
  EXPECT_EQ(bonus(), 0);
  link(77);  // a soul that is gone
  // Only the row with count 0 applies without a soul: 1000 * 10.
  EXPECT_EQ(bonus(), 10000);
  link(2);
  // Six stars give 3, and level 27 counts as 20 and gives 5. The rows for 4, 5 and 6 stars follow.
  // The 800 belongs to star 99, which applies because soul and piece share the eid 50.
  EXPECT_EQ(bonus(), (3 + 5 + 100 + 200 + 400 + 800 + 1000) * 10);
  link(3);  // beyond the stars that the table knows
  // Soul 3 has another eid, so the 800 is missing. The row for 9 stars needs two souls and does
  // not count either.
  EXPECT_EQ(bonus(), (70 + 900 + 100 + 200 + 400 + 10000 + 1000) * 10);
  // The piece itself needs eight stars. With seven, even the row with count 0 gives nothing.
  pieces_.at(1)->setStar(7);
  EXPECT_EQ(bonus(), 0);
  // Type 2 rounds the level down to tens, so 39 finds the row for 30. Type 1 has no row for 39 and
  // gives 0.
  EXPECT_EQ(CommonEquipmentSoul::getInstance()->getEquipSoulAddValue(2, 39), 900);
  EXPECT_EQ(CommonEquipmentSoul::getInstance()->getEquipSoulAddValue(1, 39), 0);
}

TEST_F(SoulTest, ASoulFollowsThePieceThatItBelongsTo) {
  link(2);
  EquipmentInstanceVo& soul = *pieces_.at(2);
  soul.setSoulPosition(1);
  CommonEquipmentSoul::getInstance()->exchangeSoulEquipData(5, 1, pieces_, links_);
  EXPECT_EQ(soul.getSoulPayerId(), 5);
  EXPECT_EQ(soul.getSoulEquipId(), 1);
  EXPECT_TRUE(links_.has(1));
  // A player id of 0 frees the soul: its owner, piece and position are cleared and the link is
  // removed.
  CommonEquipmentSoul::getInstance()->exchangeSoulEquipData(0, 1, pieces_, links_);
  EXPECT_EQ(soul.getSoulPayerId() + soul.getSoulEquipId() + soul.getSoulPosition(), 0);
  EXPECT_FALSE(links_.has(1));
}

}  // namespace
