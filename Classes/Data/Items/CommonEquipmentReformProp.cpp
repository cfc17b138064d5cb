#include "Data/Items/CommonEquipmentReformProp.h"

namespace {

using Vo = EquipRemouldCostVo;
constexpr Field kCost[] = {FIELDS(EquipRemouldCostVo, Id, Type, MinType, Coin), {"prop_redue", &Vo::mPropPedue}};
const Table<Vo> costs{Db::Equip, "common_equipment_reform_prop", kCost};

}  // namespace

void CommonEquipmentReformProp::getEquipmentReformProp(Dictionary<Vo>& first, Dictionary<Vo>& second) {
  costs.each(
      [&](const Ref<Vo>& cost) {
        if (cost->getType() == 1) first.set(cost->getMinType(), cost);
        if (cost->getType() == 2) second.set(cost->getMinType(), cost);
      },
      "");
}
