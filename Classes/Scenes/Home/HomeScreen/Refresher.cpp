#include "Scenes/Home/HomeScreen/Refresher.h"

#include "Base/Page.h"
#include "Base/Texts.h"
#include "Base/Unfinished.h"
#include "Data/CoreHooks.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Home/HomeScreen/Renewal.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/ServerState.h"
#include "Util/Team/UserData.h"
#include "engine/scene/reentry.h"
#include "engine/scene/stage.h"

namespace {

constexpr float kTick = 0.1f;
constexpr float kReaction = 0.35f;  // seconds, from what a page shows to the tap that knows of it

}  // namespace

void Refresher::onEnter() {
  Node::onEnter();
  observe("screensOutdated", &Refresher::onOutdated);
  observe("answerLost", &Refresher::onAnswerLost);
  observe("syncTime", &Refresher::onSync);
  coreHooks.tapped = {this, &Refresher::onTapped};
  touches::gate = {this, &Refresher::onTouch};
  scheduleUntilExit(kTick, &Refresher::update);
  day_ = serverDay();
  if (std::exchange(entersAgain_, false)) return;
  isDue_ = false;  // all pages ask by themselves
  isHeld_ = user().getDoubtful();
}

// Another scene may bring what the club's answer holds already. It is asked for when this one is back.
void Refresher::onExit() {
  if (!entersAgain_) {
    club_.drop();
    told_ = 0;
  }
  Node::onExit();
}

// A lesson's hand comes again, and needs the button that it points at.
void Refresher::onAnswerLost() {
  const Scene* const shown = stage::running();
  if (!shown || NewbieHelper::getInstance()->isLeading()) return;
  isHeld_ = true;
  minutes_ = 0;
  oldChoices_ = choicesIn(*shown);
  closePops(*shown);
}

// The server answers, but doesn't tell this: nobody waits for ever.
void Refresher::onSync() {
  if (++minutes_ > 1) isHeld_ = false;
}

void Refresher::onTapped(std::string& why) {
  if ((!isHeld_ && unseen_ <= 0) || !isOnStage()) return;
  why = QuestionRetry::isAny() ? texts::network("netError") : "请重新确认";
  QuestionRetry::askAtOnce();
}

// What a lesson points at must get its tap, and a game against the clock or changes that are not saved go on.
void Refresher::onTouch(Node* wanted, bool& isOpen) {
  if (!isOnStage() || NewbieHelper::getInstance()->isLeading()) return;
  const Node* front = stage::running();
  for (Node* node = wanted; node && node != front; node = node->parent()) {
    const auto* pop = as<Pop>(node);
    const auto* begun = as<Choices>(node) ? nullptr : as<Unfinished>(node);
    if (as<WayOut>(node) || (begun && begun->isUnfinished()) || (pop && pop->isClosedBy(*wanted))) return;
    if (pop) front = pop;
  }
  isOpen = QuestionRetry::mayTouch(wanted, *front);
}

void Refresher::update() {
  QuestionRetry::passTime(kTick);
  unseen_ = isHeld_ ? kReaction : unseen_ - kTick;
  const bool isDoubtful = user().getDoubtful();
  if (isDoubtful) tellClub();
  if (isDue_) return enterAgain();
  if (isDoubtful || HttpManager::getInstance()->openAwaited() > 0 || QuestionRetry::isAny()) return;
  if (std::exchange(isHeld_, false)) closeStalePops(*stage::running());
  oldChoices_.clear();
}

void Refresher::tellClub() {
  if (club_.waiting() || told_ == serverState()) return;
  told_ = serverState();
  const SilentRequests silent(true);
  club_.send(this, &Refresher::onClubTold, &LoginModel::tellAgain);
}

// If the server refuses, the game goes on with what it has.
void Refresher::onClubTold(LoginModel& model) {
  if (model.getCode() != code::kSuccess && !model.isRefused()) return;
  user().setDoubtful(told_ != serverState());
  isDue_ = true;
}

void Refresher::enterAgain() {
  const Scene& shown = *stage::running();
  if (isHeld_ && !user().getDoubtful()) closeStalePops(shown);
  const bool goesOn = popInFront(shown) || isBegun(shown, oldChoices_);
  if (goesOn && !user().getDoubtful()) isHeld_ = false;  // the player may save it
  if (!mayEnterAgain(shown, oldChoices_)) return;
  if (const long long day = std::exchange(day_, serverDay()); day != day_) closeOffers(shown);
  if (popInFront(shown)) return;
  isDue_ = false;
  entersAgain_ = true;
  stage::enterAgain();
}
