#include "Data/Items/CommonEquipmentAuthCost.h"

namespace {

constexpr Field kCost[] = {FIELDS(EquipAuthCostVo, Id, Type, Coin, PropId, PropNum)};
const Table<EquipAuthCostVo> costs{Db::Cache, "common_equipment_auth_cost", kCost};

}  // namespace

void CommonEquipmentAuthCost::getAllEquipAuthCost(Dictionary<EquipAuthCostVo>& all) {
  costs.all(all, &EquipAuthCostVo::mType, "where status = 1");
}
