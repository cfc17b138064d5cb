/*
 * Loads the rows of common_assistant_coach_center into the caller's dictionary, keyed by id.
 */
#include "Data/Club/TaCenterData.h"

namespace {

using Vo = TaCenterVo;
constexpr Field kSlot[] = {
    FIELDS(TaCenterVo, Id, Type, PropId, PropNum, Diamond), {"vip", &Vo::mVipLevel}, {"minute", &Vo::mMakePropTime}};
const Table<Vo> table{Db::Cache, "common_assistant_coach_center", kSlot};

}  // namespace

void TaCenterData::getAllTaCenterData(Dictionary<Vo>& slots) {
  table.each(
      [&](const Ref<Vo>& slot) {
        // The minute column holds minutes but the record carries seconds, so 30 becomes 1800. The
        // conversion happens once, before the record is handed out.
        slot->setMakePropTime(slot->getMakePropTime() * 60);
        slots.set(slot->getId(), slot);
      },
      "");
}
