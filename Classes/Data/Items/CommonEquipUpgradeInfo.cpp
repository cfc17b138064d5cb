#include "Data/Items/CommonEquipUpgradeInfo.h"

namespace {

constexpr FieldOf<EquipUpgradeVo> kRecipe[] = {FIELDS(EquipUpgradeVo, Id, OutEquip, OutStar, InEquip, InStar),
                                               {"prop", &EquipUpgradeVo::mPopStr}};
constexpr FieldOf<EquipUpgradeVo> kBack[] = {FIELDS(EquipUpgradeVo, OutEquip, InEquip),
                                             {"prop", &EquipUpgradeVo::mPopStr}};
const Table<EquipUpgradeVo> recipes{Db::Cache, "common_equipment_upgrade_info", kRecipe};
const Table<EquipUpgradeVo> back{Db::Cache, "common_equipment_upgrade_info", kBack};

}  // namespace

void CommonEquipUpgradeInfo::getAllEquipUpgradeInfo(Dictionary<EquipUpgradeVo>& all) {
  recipes.all(all, [](EquipUpgradeVo& recipe) { return std::exchange(recipe.mId, 0); });
}

void CommonEquipUpgradeInfo::getAllEquipBackDic(Dictionary<EquipUpgradeVo>& all) {
  back.all(all, &EquipUpgradeVo::mInEquip);
}
