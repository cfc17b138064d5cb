/*
 * Shows the club's coaches followed by those of the catalogue it does not own, and narrows them by
 * type on request. The list is rebuilt on each entry and after a changed filter. The filter pop
 * edits filter_, while applied_ holds the types in use, so the two can be compared.
 */
#include "Scenes/Staff/Coach/StadiumCoachTeamLayer.h"

#include <algorithm>

#include "Scenes/Common/Catalogue/GuideFilterPop.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Staff/Coach/CoachFacts.h"
#include "Util/Team/UserData.h"

bool StadiumCoachTeamLayer::init() {
  grid_ = setUpGallery("coach_jltd.png", {}, {this, &StadiumCoachTeamLayer::panelClicked});
  addBarButton(*this,
               GmControl::createImageButton("btn_text_sx.png", {this, &StadiumCoachTeamLayer::screenBtnCallback}), 560);
  observe("GuideCoachPanel", &StadiumCoachTeamLayer::onFilter);
  return true;
}

void StadiumCoachTeamLayer::onEnter() {
  CoachPage::onEnter();
  showCoaches();
}

void StadiumCoachTeamLayer::showCoaches() {
  CoachGrid::Coaches coaches;
  for (auto [id, coach] : user().coachDic) coaches.emplace_back(&coach);
  // Reversed before the catalogue is appended, so only the club's own coaches change their order.
  std::ranges::reverse(coaches);
  Dictionary<CoachInstanceVo> catalogue;
  for (int quality = 1; quality <= kCoachTopQuality; ++quality)
    CoachData::getInstance()->getCoachesWithType(quality, catalogue);
  // Owned coaches are in the list already and must not appear twice.
  for (auto [id, coach] : catalogue)
    if (!user().coachDic.has(id)) coaches.emplace_back(&coach);
  if (filtered_) std::erase_if(coaches, [&](const auto& coach) { return !applied_.has(coach->getCoachType()); });
  grid_->setCoaches(coaches);
}

void StadiumCoachTeamLayer::screenBtnCallback() { GuideFilterPop::show(filter_); }

void StadiumCoachTeamLayer::onFilter() {
  // An unchanged choice keeps the list and its scroll position.
  if (filter_.types == applied_) return;
  applied_ = filter_.types;
  filtered_ = true;
  showCoaches();
  grid_->scrollToTop();
}

void StadiumCoachTeamLayer::panelClicked(const CoachInstanceVo& coach) {
  openCoachCard(coach, false, coach.getStatus() != kCoachNotOwned);
}
