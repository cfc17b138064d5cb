/*
 * Offers the rules, the store and the start of the day's challenge. The start is a request, and
 * only its answer marks the day as under way and replaces this screen with the one that
 * HaomenEntrance picks for that day.
 */
#include "Scenes/Matches/Haomen/NewMatchesHaomenLayer.h"

#include "Control/BackfroundController.h"
#include "Control/Doors.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Matches/Haomen/HaomenEntrance.h"

namespace {

const Door haomenStartDoor{"NewMatchesHaomenLayer",
                           [](const HaomenDay& day) { return make<NewMatchesHaomenLayer>(*day.enterCbVo); }};

}  // namespace

bool NewMatchesHaomenLayer::init() {
  add(make<Sprite>("hm_title.png"), 320, area().getMidLayoutTop() - 125);
  add(GmControl::createButton("hm_guize_1t.png", "hm_guize_2t.png", {this, &NewMatchesHaomenLayer::showRules}), 320,
      area().getOffsetBottom() + 155)
      ->setName("rules");
  add(GmControl::createTextButton("kaishitiaozhan", {this, &NewMatchesHaomenLayer::requestStartMatch}),
      Vec{320, footY()}, 1);
  addStoreButton();
  addBackBar(*this, 0);
  return true;
}

void NewMatchesHaomenLayer::onEnter() {
  HaomenScreen::onEnter();
  BackfroundController::getInstance()->setBackgroundImageWithName("hm_bkg.jpg");
  followDay();
}

void NewMatchesHaomenLayer::showRules() { CommonRulePop::show(kRules); }

void NewMatchesHaomenLayer::requestStartMatch() {
  start_.ask(this, &NewMatchesHaomenLayer::startMatchCb, &MatchesNewHaomenModel::haomenStart);
}

void NewMatchesHaomenLayer::startMatchCb() {
  // The answer's model isn't read here, so the status is set by hand. It has to come before
  // screenOf, which chooses the next screen from this day.
  day_->setDayStatus(NewHaomenEnterCbVo::kUnderWay);
  replaceWith(makeScreen(HaomenEntrance::screenOf(*day_), HaomenDay{day_}));
}
