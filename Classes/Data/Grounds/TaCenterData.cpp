/*
 * Loads the slots of the assistant-coach centre into a dictionary by slot id.
 */
#include "Data/Grounds/TaCenterData.h"

namespace {

constexpr FieldOf<TaCenterVo> kSlot[] = {FIELDS(TaCenterVo, Id, Type, PropId, PropNum, Diamond),
                                         {"vip", &TaCenterVo::mVipLevel},
                                         {"minute", &TaCenterVo::mMakePropTime}};
const Table<TaCenterVo> taCenterTable{Db::Cache, "common_assistant_coach_center", kSlot};

}  // namespace

void TaCenterData::getAllTaCenterData(Dictionary<TaCenterVo>& slots) {
  taCenterTable.each(
      [&](const Ref<TaCenterVo>& slot) {
        // The table holds minutes but the field holds seconds, so 90 becomes 5400 before the slot
        // is handed over.
        slot->setMakePropTime(slot->getMakePropTime() * 60);
        slots.set(slot->getId(), slot);
      },
      "");
}
