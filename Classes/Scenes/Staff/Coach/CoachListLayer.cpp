/*
 * Collects the club's coaches that suit the opener's purpose and reports the one that is tapped.
 * The purpose has to be set before the screen is entered, because onEnter builds the list from it.
 */
#include "Scenes/Staff/Coach/CoachListLayer.h"

#include <algorithm>

#include "Control/LayerController.h"
#include "Scenes/Staff/Coach/CoachFacts.h"
#include "Util/Team/UserData.h"

bool CoachListLayer::init() {
  addBackground();
  addTeamHeading(35, 75);
  grid_ = add(make<CoachGrid>(Size{640, staffAreaTop() - staffAreaBottom() - 100},
                              CoachGrid::Look{.heading = "coach_team_0.png", .firstX = 92, .step = 152},
                              CoachGrid::Choose{this, &CoachListLayer::panelClicked}),
              0, staffAreaBottom());
  grid_->setBounces(false);
  addBackBar(*this, 1);
  return true;
}

void CoachListLayer::setTransferMaterialCard(int leftCoachId, int rightCoachId) {
  wanted_ = Wanted::TransferMaterial;
  leftCoachId_ = leftCoachId;
  rightCoachId_ = rightCoachId;
}

void CoachListLayer::setResetCard(int leftCoachId) {
  wanted_ = Wanted::ResetCard;
  leftCoachId_ = leftCoachId;
  // Clears what an earlier call for a transfer may have left, so that offers does not leave out a
  // second coach.
  rightCoachId_ = 0;
}

bool CoachListLayer::offers(const CoachInstanceVo& coach) const {
  if (wanted_ == Wanted::Any) return true;
  if (coach.getCoachId() == leftCoachId_ || coach.getCoachId() == rightCoachId_) return false;
  // A reset takes coaches of the top quality only, a transfer those above level 0.
  return wanted_ == Wanted::ResetCard ? coach.getQuality() == kCoachTopQuality : coach.getLevel() > 0;
}

void CoachListLayer::onEnter() {
  CoachPage::onEnter();
  CoachGrid::Coaches coaches;
  for (auto [id, coach] : user().coachDic)
    if (offers(coach)) coaches.emplace_back(&coach);
  // The grid keeps this order within each quality, so the highest level comes first under each
  // heading.
  std::ranges::stable_sort(coaches, std::greater{}, [](const auto& coach) { return coach->getLevel(); });
  grid_->setCoaches(coaches);
}

void CoachListLayer::panelClicked(const CoachInstanceVo& coach) {
  // Reports the choice before closing, while this screen and its callback still exist.
  chosen_(coach.getCoachId());
  LayerController::getInstance()->popSubLayer();
}
