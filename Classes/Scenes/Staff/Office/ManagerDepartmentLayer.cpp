/*
 * Shows the two positions of a department and puts a chosen clerk into one of them. A slot reports
 * the choice through onChosen to requestSelectClerk(), which sends it and remembers it in two
 * fields. When the reply comes, onSelectClerkCb() changes the club's clerks by these fields and
 * has both slots read them again.
 */
#include "Scenes/Staff/Office/ManagerDepartmentLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Staff/Office/Clerks.h"
#include "Scenes/Staff/Office/ManagerSelectItem.h"
#include "Util/Team/UserData.h"

bool ManagerDepartmentLayer::init() {
  constexpr int kRule = 85;
  constexpr float kAboveMiddle = 525, kSlotHeights[] = {5, -171};
  Sprite* background = addBackground();
  background->setAnchor(0.5f, 0);
  background->setY(staffAreaBottom());

  // The title picture stands 489 above this point, so the limit keeps its middle at least 36 below
  // the top of the area.
  const float middle = std::min(height() / 2, staffAreaTop() - kAboveMiddle);  // further down in a low window
  addIntroduction(middle);
  for (const int position : {kClerkDirector, kClerkAssistant}) {
    auto* slot = add(make<ManagerSelectItem>(department_, position), 320, middle + kSlotHeights[position - 1]);
    // If the dictionary lacks the position, the slot gets a null Ref and counts as closed.
    slot->setOpenData(Ref(positions_.at(ManagerBuildingOpenVo::key(department_, position))));
    slot->onChosen = {this, &ManagerDepartmentLayer::requestSelectClerk};
    slots_[position - 1] = slot;
  }
  addBalances();
  addBackBar(*this, 1);
  add(CommonRulePop::button(kRule), Vec{560, barButtonY()}, 2);
  return true;
}

void ManagerDepartmentLayer::addIntroduction(float middle) {
  add(make<ImageView>(formatted("mana_title_img%d.png", department_)), 320, middle + 489);
  add(make<ImageView>("mana_dement_info_bkg.png"), 320, middle + 241);
  const std::string about = texts::manager(formatted("departmentdesc%d", department_));
  add(make<Label>(about, 20.0f, Size{400, 0}), 200, middle + 241)->setAnchor(0, 0.5f);
  add(make<ImageView>(formatted("mana_assis_bkg%d.png", department_)), 97, middle + 324);
}

void ManagerDepartmentLayer::requestSelectClerk(int position, int clerkId) {
  if (!request_.ask(this, &ManagerDepartmentLayer::onSelectClerkCb, &ManagerModel::selectClerk, position, clerkId))
    return;
  // Set only if ask() returned true, so a refused request leaves the choice alone that a pending
  // reply will apply.
  requestedPosition_ = position;
  requestedClerkId_ = clerkId;
}

void ManagerDepartmentLayer::onSelectClerkCb() {
  ClerkInstanceVo* chosen = user().managerDic.at(requestedClerkId_);
  if (!chosen) return;
  for (auto [id, clerk] : user().managerDic)
    if (clerk.getDepartment() == department_ && clerk.getCurPosition() == requestedPosition_) clerk.setCurPosition(0);
  // Has to follow the loop, which would otherwise clear the new clerk as well. A clerk who held
  // the other position leaves it by this line, so both slots are updated below.
  chosen->setCurPosition(requestedPosition_);
  for (ManagerSelectItem* slot : slots_) slot->updateClerkItem();
  applyDepartment(department_);
  CommonTip::show(texts::manager("clerktip5"));
}
