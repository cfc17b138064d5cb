#include "Data/Items/EquipmentLevel.h"

#include "Data/Names/Items.h"
#include "engine/base/text.h"

namespace {

std::string materials(int star, int newStar) {
  return config::text(Db::Equip, "select prop from common_equipment_star_levelup_cost where star = ? and new_star = ?",
                      star, newStar);
}

}  // namespace

int EquipmentLevel::getCoinByLevelAndStar(int level, int) {
  return config::integer(Db::Equip, "select coin from common_equipment_level where level = ?", level);
}

int EquipmentLevel::getTotalCoinByLevel(int from, int to, int) {
  return config::integer(Db::Equip, "select sum(coin) from common_equipment_level where level > ? and level <= ?", from,
                         to);
}

int EquipmentLevel::getMaxUpLevelByCostSatr(int coin, int from) {
  return config::integer(Db::Equip,
                         "select max(level) from common_equipment_level a where (select sum(coin) from "
                         "common_equipment_level b where a.level >= b.level and b.level > ?) <= ?",
                         from, coin);
}

int EquipmentLevel::getEvolveCoinBySatr(int star, int newStar) {
  return config::integer(
      Db::Equip, "select coin from common_equipment_star_levelup_cost where star = ? and new_star = ?", star, newStar);
}

double EquipmentLevel::getEvolveRateByStar(int star, int newStar) {
  return config::integer(Db::Equip,
                         "select add_value from common_equipment_star_levelup_cost where star = ? and new_star = ?",
                         star, newStar) /
         100.0;
}

int EquipmentLevel::getEvolvePropBySatr(int star, int newStar) {
  if (newStar > 7) return 0;
  const auto item = splitText(materials(star, newStar), "-");
  return item.size() == 2 && toInt(item[0]) == item::kEvolveStone ? toInt(item[1]) : 0;
}

void EquipmentLevel::getTupoPropsByStar(int star, int newStar, IntDictionary& items) {
  std::string text;
  std::optional<int> coin;
  const config::Ran ran = config::query(
      Db::Equip, "select prop,coin from common_equipment_star_levelup_cost where star = ? and new_star = ?",
      [&](const config::Row& row) {
        text = row.text(0);
        coin = row.integer(1);
        return false;
      },
      star, newStar);
  if (ran == config::Ran::NoOpen) return;
  items.clear();
  if (!coin) return;
  const auto parts = splitNumbers(text, "#", "-");
  for (const auto& item : parts)
    if (parts.size() == 2 && item.size() == 2) items.set(item[0], make<Box<int>>(item[1]));
  items.set(item::kCoin, make<Box<int>>(*coin));
}

int EquipmentLevel::getTupoPropNum(int star, int newStar, int itemId) {
  int count = 0;
  for (const auto& item : splitNumbers(materials(star, newStar), "#", "-", 2))
    if (item[0] == itemId) count += item[1];
  return count;
}

double EquipmentLevel::getAddValue(int initStar, int star, int base, int grow, int level) {
  double growth = static_cast<double>((level - 1LL) * grow);
  if (initStar != star) growth *= getEvolveRateByStar(initStar, star);
  return base + 0.1 * growth;
}
