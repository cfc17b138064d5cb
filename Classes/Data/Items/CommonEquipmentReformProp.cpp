#include "Data/Items/CommonEquipmentReformProp.h"

namespace {

constexpr FieldOf<EquipRemouldCostVo> kEquipmentReformPropCostFields[] = {
    FIELDS(EquipRemouldCostVo, Id, Type, MinType, Coin), {"prop_redue", &EquipRemouldCostVo::mPropPedue}};
const Table<EquipRemouldCostVo> equipmentReformPropCosts{Db::Equip, "common_equipment_reform_prop",
                                                         kEquipmentReformPropCostFields};

}  // namespace

void CommonEquipmentReformProp::getEquipmentReformProp(Dictionary<EquipRemouldCostVo>& first,
                                                       Dictionary<EquipRemouldCostVo>& second) {
  equipmentReformPropCosts.each(
      [&](const Ref<EquipRemouldCostVo>& cost) {
        if (cost->getType() == 1) first.set(cost->getMinType(), cost);
        if (cost->getType() == 2) second.set(cost->getMinType(), cost);
      },
      "");
}
