#include "Data/Items/CommonEquipmentAuthCost.h"

namespace {

constexpr FieldOf<EquipAuthCostVo> kEquipmentAuthCostFields[] = {
    FIELDS(EquipAuthCostVo, Id, Type, Coin, PropId, PropNum)};
const Table<EquipAuthCostVo> equipmentAuthCostRows{Db::Cache, "common_equipment_auth_cost", kEquipmentAuthCostFields};

}  // namespace

void CommonEquipmentAuthCost::getAllEquipAuthCost(Dictionary<EquipAuthCostVo>& all) {
  equipmentAuthCostRows.all(all, &EquipAuthCostVo::mType, "where status = 1");
}
