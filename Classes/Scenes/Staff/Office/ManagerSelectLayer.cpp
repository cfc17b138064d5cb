/*
 * Lets the player pick one of the club's clerks for a position. A tap on a cell stores the clerk's
 * id and opens the card. On kClerkSelectNotify, confirm() hands the stored id to chosen_.
 */
#include "Scenes/Staff/Office/ManagerSelectLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Staff/Office/ClerkCardInfoLayer.h"
#include "Scenes/Staff/Office/Clerks.h"
#include "Util/Team/UserData.h"

bool ManagerSelectLayer::init() {
  grid_ = setUpGallery(ClerkGrid::Use::Choice, {this, &ManagerSelectLayer::panelClicked});
  empty_ = add(make<TextView>(texts::manager("clerktip6"), 28.0f, colors::red), 320,
               grid_->position().y + grid_->height() / 2);
  empty_->setVisible(false);
  return true;
}

void ManagerSelectLayer::onEnter() {
  OfficePage::onEnter();
  observe(kClerkSelectNotify, &ManagerSelectLayer::confirm);
  if (department_ < 1) return;
  const ClerkGrid::Clerks clerks = candidates();
  grid_->setClerks({department_}, clerks);
  empty_->setVisible(clerks.empty());
}

ClerkGrid::Clerks ManagerSelectLayer::candidates() const {
  constexpr int kUnavailable = 2;
  ClerkGrid::Clerks clerks;
  for (auto [id, clerk] : user().managerDic)
    if (clerk.getStatus() != kUnavailable && clerk.getDepartment() == department_) clerks.emplace_back(&clerk);
  // The keys put the present clerk first, then those below position 100, and the busy ones last.
  // The sort is stable, so each group keeps the dictionary's order.
  std::ranges::stable_sort(clerks, {}, [this](const Ref<ClerkInstanceVo>& clerk) {
    return clerk->getClerkId() == clerkId_ ? 0 : clerk->getCurPosition() < kClerkElsewhere ? 1 : 2;
  });
  return clerks;
}

void ManagerSelectLayer::panelClicked(const ClerkInstanceVo& clerk) {
  selectClerkId_ = clerk.getClerkId();
  ClerkCardInfoLayer::open(clerk, {.select = true, .promote = true});
}

void ManagerSelectLayer::confirm() {
  // The notification brings no id, so this relies on panelClicked() having stored one.
  chosen_(selectClerkId_);
  leftItemCb(nullptr);
}
