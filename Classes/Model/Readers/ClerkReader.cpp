/*
 * Rebuilds the clerks from a response: the table's data for an id come first, then the club's own
 * star, position and number are set over them.
 */
#include "Model/Readers/ClerkReader.h"

#include "engine/base/json.h"

void readClerks(const Json::Value& entries, Dictionary<ClerkInstanceVo>& clerks) {
  clerks.clear();
  for (const Json::Value& entry : entries) {
    auto clerk = make<ClerkInstanceVo>();
    const int id = integer(entry, "managerId"), star = integer(entry, "star");
    ManagerData::getInstance()->getClerkInfoById(id, *clerk);
    clerk->setStar(star);
    clerk->setCurPosition(integer(entry, "position"));
    clerk->setCurNum(integer(entry, "num"));
    // A clerk with star 0 stays in the dictionary, only with a false status.
    clerk->setStatus(star > 0);
    clerks.set(id, clerk);
  }
}
