#include "Scenes/Home/HomeScreen/Refresher.h"

#include <algorithm>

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
constexpr float kPause = 0.7f;  // seconds without a touch, after which a tap may pay again
// Value of the pause after a touch. The next update() sets it to kPause and subtracts nothing, since the seconds of
// that update may have passed before the touch.
constexpr float kTouched = 1;
// Longest time by which one frame shortens the pause. During a longer frame the player has seen nothing new.
constexpr float kLongestFrame = 0.2f;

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
  isDue_ = false;  // all pages request their data on entering anyway
  isHeld_ = user().getDoubtful();
}

// Cancels the request for the club's data. Another scene, such as a match, may add rewards to the club. If the response
// already contained them, they would be counted twice. The request is sent again when this scene returns.
void Refresher::onExit() {
  if (!entersAgain_) {
    club_.drop();
    requestedState_ = 0;
  }
  Node::onExit();
}

// Called when the response to an order was lost. Does nothing during a lesson, which needs the button that it points
// at.
void Refresher::onAnswerLost() {
  const Scene* const shown = stage::running();
  if (!shown || NewbieHelper::getInstance()->isLeading()) return;
  isHeld_ = true;
  minutes_ = 0;
  oldChoices_ = choicesIn(*shown);
  closePops(*shown);
}

// Called about once a minute while the server answers. From the second call after a lost response on, orders are
// allowed again, even if the club's data could not be loaded.
void Refresher::onSync() {
  if (++minutes_ > 1) isHeld_ = false;
}

// Called when a tap sends an order. While the club's data may be wrong, and for a short time after that, refuses the
// order by setting "why" to the reason.
void Refresher::onTapped(std::string& why) {
  if ((!isHeld_ && pause_ <= 0) || !isOnStage()) return;
  why = QuestionRetry::isAny() ? texts::network("netError") : "请重新确认";
  QuestionRetry::askAtOnce();
}

// Refuses touches on a page that is blocked until its data is loaded. Touches during a lesson, on unfinished work (such
// as a game against the clock) and on ways out are always allowed. A touch during the pause makes the pause begin
// again, so a player who taps in a steady rhythm has to stop once before he can pay. Lessons and unfinished work do not
// affect the pause.
void Refresher::onTouch(Node* wanted, bool& isOpen) {
  if (!isOnStage() || NewbieHelper::getInstance()->isLeading()) return;
  const Node* front = stage::running();
  bool leadsAway = false;
  for (Node* node = wanted; node && node != front && !leadsAway; node = node->parent()) {
    const auto* pop = as<Pop>(node);
    const auto* begun = as<Choices>(node) ? nullptr : as<Unfinished>(node);
    if (begun && begun->isUnfinished()) return;
    leadsAway = as<WayOut>(node) || (pop && pop->isClosedBy(*wanted));
    if (pop) front = pop;
  }
  if (pause_ > 0) pause_ = kTouched;
  if (!leadsAway) isOpen = QuestionRetry::mayTouch(wanted, *front);
}

void Refresher::update(float seconds) {
  QuestionRetry::passTime(kTick);
  pause_ = isHeld_ || pause_ == kTouched ? kPause : pause_ - std::min(seconds, kLongestFrame);
  const bool isDoubtful = user().getDoubtful();
  if (isDoubtful) tellClub();
  if (isDue_) return enterAgain();
  if (isDoubtful || HttpManager::getInstance()->openAwaited() > 0 || QuestionRetry::blocksAPage()) return;
  if (std::exchange(isHeld_, false)) closeStalePops(*stage::running());
  oldChoices_.clear();
}

void Refresher::tellClub() {
  if (club_.waiting() || requestedState_ == serverState()) return;
  requestedState_ = serverState();
  const SilentRequests silent(true);
  club_.send(this, &Refresher::onClubReloaded, &LoginModel::reloadClub);
}

// If the server refuses, the game goes on with the data that it has.
void Refresher::onClubReloaded(LoginModel& model) {
  if (model.getCode() != code::kSuccess && !model.isRefused()) return;
  user().setDoubtful(requestedState_ != serverState());
  isDue_ = true;
}

void Refresher::enterAgain() {
  const Scene& shown = *stage::running();
  if (isHeld_ && !user().getDoubtful()) closeStalePops(shown);
  const bool goesOn = popInFront(shown) || isBegun(shown, oldChoices_);
  if (goesOn && !user().getDoubtful()) isHeld_ = false;  // the player can now save his unfinished work
  if (!mayEnterAgain(shown, oldChoices_)) return;
  if (const long long day = std::exchange(day_, serverDay()); day != day_) closeOffers(shown);
  if (popInFront(shown)) return;
  isDue_ = false;
  entersAgain_ = true;
  stage::enterAgain();
}
