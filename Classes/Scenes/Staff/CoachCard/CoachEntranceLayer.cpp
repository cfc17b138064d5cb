/*
 * Builds the tabs. The transfer page is there even if the coach is not found, whereas the reset
 * page needs a known coach of top quality. Both pages get the coach id, and first_ goes along as
 * the page to open.
 */
#include "Scenes/Staff/CoachCard/CoachEntranceLayer.h"

#include "Scenes/Staff/CoachCard/CoachNewTransferLayer.h"
#include "Scenes/Staff/CoachCard/CoachResetLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

bool CoachEntranceLayer::init() {
  std::vector<Tab> tabs{{kTransfer, "jlcc", pageOf<CoachNewTransferLayer>(coachId_)}};
  if (const CoachInstanceVo* coach = user().coachDic.at(coachId_); coach && coach->getQuality() == kCoachTopQuality)
    tabs.push_back({kReset, "jlcz", pageOf<CoachResetLayer>(coachId_)});
  add(make<Sprite>("title_bg_1.png"), 320, LayoutHelp::getInstance()->getMidLayoutTop() + 51);
  setTabs(std::move(tabs), {.background = "rl_bkg.jpg"}, first_);
  return true;
}
