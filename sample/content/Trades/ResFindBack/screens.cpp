/*
 * Lists the screen for finding missed goods and its two pops, one with conditions and one for
 * diamonds. Both pops show the same data from missedGoods().
 */
#include "Control/Doors.h"
#include "Scenes/Trades/ResFindBack/FindBackPops.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

Ref<ResFindBackVo> missedGoods() {
  const auto missed = make<ResFindBackVo>();
  missed->setTaskId(2);
  missed->setNeedDiamond(100);
  int place = 0;
  // The goods get the keys 0, 1 and 2 in this order.
  for (const auto& [item, count] : {std::pair{717, 20}, {713, 20000}, {706, 3}})
    missed->awardDic.set(place++, sampleItem(item, count));
  for (int i = 0; i < 2; ++i) {
    const auto condition = make<FreeFindVo>();
    condition->setTaskDes(i == 0 ? "挑战世界排名" : "完成每日任务");
    condition->setPoint1(5);
    // The points are 5 and 5 in the first condition, 5 and 6 in the second, so equal and unequal
    // values both appear.
    condition->setPoint2(i == 0 ? 5 : 6);
    condition->setJumpId(i == 0 ? 2 : 21);
    missed->missionDic.set(i, condition);
  }
  return missed;
}

// The temporary Ref keeps the goods alive until show() has returned.
void openFree() { Pop::show<FreeFindPop>(*missedGoods()); }
void openPaid() { Pop::show<DiamondFindPop>(*missedGoods()); }

const Screen findBackScreens[] = {{"find back", +[] { return makeScreen("ResFindBackLayer", 5410); }},
                                  {"find back by conditions", &over<openFree>},
                                  {"find back for diamonds", &over<openPaid>}};

}  // namespace
