#include "Data/Items/CommonEquipUpgradeInfo.h"

namespace {

using Vo = EquipUpgradeVo;
constexpr Field kRecipe[] = {FIELDS(EquipUpgradeVo, Id, OutEquip, OutStar, InEquip, InStar), {"prop", &Vo::mPopStr}};
constexpr Field kBack[] = {FIELDS(EquipUpgradeVo, OutEquip, InEquip), {"prop", &Vo::mPopStr}};
const Table<Vo> recipes{Db::Cache, "common_equipment_upgrade_info", kRecipe};
const Table<Vo> back{Db::Cache, "common_equipment_upgrade_info", kBack};

}  // namespace

void CommonEquipUpgradeInfo::getAllEquipUpgradeInfo(Dictionary<Vo>& all) {
  recipes.all(all, [](Vo& recipe) { return std::exchange(recipe.mId, 0); });
}

void CommonEquipUpgradeInfo::getAllEquipBackDic(Dictionary<Vo>& all) { back.all(all, &Vo::mInEquip); }
