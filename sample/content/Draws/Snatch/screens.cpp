/*
 * Names the snatch mall, its legends, the club's own list and the shares popup as screens. The
 * three layers share one activity number, while the popup gets records made up here.
 */
#include "Control/Doors.h"
#include "Scenes/Draws/Snatch/ActivityMySnatchLayer.h"
#include "Scenes/Draws/Snatch/ActivitySnatchLegendLayer.h"
#include "Scenes/Draws/Snatch/ActivitySnatchPop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

constexpr int kSnatchId = 5638;

void openShares() {
  Dictionary<ActivitySnatchRecordVo> records;
  for (int i = 0; i < 5; ++i) {
    const auto record = make<ActivitySnatchRecordVo>();
    record->setTeamName("星河王朝");
    record->setStartId(10 * i + 1);
    // The start moves by 10 and the end by 11, so each record holds one share more than the last:
    // 1 to 1, then 11 to 12, up to 41 to 45. The ranges do not overlap.
    record->setEndId(11 * i + 1);
    record->setBuyTime("03-01 18:00");
    records.set(i, record);
  }
  ActivitySnatchPop::show(nullptr, records, ActivitySnatchModel::Everybodys);
}

const Screen snatchScreens[] = {
    {"snatch mall", +[] { return makeScreen("ActivitySnatchLayer", kSnatchId); }},
    {"snatch legends", +[] { return make<ActivitySnatchLegendLayer>(kSnatchId); }},
    {"snatch own list", +[] { return make<ActivityMySnatchLayer>(kSnatchId, "1", ActivitySnatchModel::Own); }},
    {"snatch shares", &over<openShares>}};

}  // namespace
