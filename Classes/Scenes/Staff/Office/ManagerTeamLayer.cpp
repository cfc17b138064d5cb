/*
 * Shows the clerks of the chosen departments, where the club's own clerks replace the general
 * entries with the same id. The filter window is given filter_, while shown_ holds the departments
 * on display, so a change can be recognised.
 */
#include "Scenes/Staff/Office/ManagerTeamLayer.h"

#include <algorithm>

#include "Scenes/Common/Catalogue/GuideFilterPop.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Staff/Office/ClerkCardInfoLayer.h"
#include "Scenes/Staff/Office/Clerks.h"
#include "Util/Team/UserData.h"

bool ManagerTeamLayer::init() {
  grid_ = setUpGallery(ClerkGrid::Use::Catalogue, {this, &ManagerTeamLayer::panelClicked});
  addBarButton(*this, GmControl::createImageButton("btn_text_sx.png", {this, &ManagerTeamLayer::screenBtnCallback}),
               560)
      ->setName("filter");
  observe("GuideClerkPanel", &ManagerTeamLayer::notificationCallback);
  return true;
}

void ManagerTeamLayer::onEnter() {
  OfficePage::onEnter();
  showClerks();
}

void ManagerTeamLayer::showClerks() {
  std::vector<int> departments;
  Dictionary<ClerkInstanceVo> all;
  for (int department = 1; department <= kOfficeDepartments; ++department) {
    if (!shown_.has(department)) continue;
    departments.push_back(department);
    ManagerData::getInstance()->getClerkInfoByDepartment(department, all);
  }
  // Has to come before the club's clerks are put in, or they would lose their levels too.
  for (auto [id, clerk] : all) clerk.setStar(0);
  for (auto [id, clerk] : user().managerDic) all.set(id, Ref(&clerk));

  ClerkGrid::Clerks clerks;
  // Each clerk with a status above 0 goes to the very front. If 2 and 4 of the clerks 1 to 4 have
  // one, the order becomes 4, 2, 1, 3.
  for (auto [id, clerk] : all) clerks.emplace(clerk.getStatus() > 0 ? clerks.begin() : clerks.end(), &clerk);
  grid_->setClerks(departments, clerks);
}

void ManagerTeamLayer::screenBtnCallback() { GuideFilterPop::show(filter_); }

void ManagerTeamLayer::notificationCallback() {
  // An unchanged choice leaves the list and its scroll position as they are.
  if (filter_.departments == shown_) return;
  shown_ = filter_.departments;
  showClerks();
  grid_->scrollToTop();
}

void ManagerTeamLayer::panelClicked(const ClerkInstanceVo& clerk) {
  ClerkCardInfoLayer::open(clerk, {.promote = clerk.getStatus() != 0});
}
