/*
 * Carries out script steps by letting the game run in small slices and looking at the screen in
 * between. Waiting goes through watch(), which also takes pictures and notes whether the goal has
 * appeared; touches are left to the finger, whose own waiting steps the game directly and so
 * bypasses these checks. fail() keeps the first fault, which stops the loops, so a script can call
 * one step after another without checking. A tap clears hasCome_, and arrive() later waits until
 * it is set again.
 */
#include "sample/tour/player.h"

#include <algorithm>

#include "Scenes/Common/Tutorial/NewbieHelperTouch.h"
#include "Scenes/Start/Update/UpdateScreen.h"
#include "Util/Team/UserData.h"
#include "engine/scene/stage.h"
#include "engine/ui/controls.h"
#include "engine/ui/scroll.h"
#include "sample/tour/view.h"

namespace sample {
namespace {

bool isShown(const std::string& screen) {
  return std::ranges::any_of(seen::all(), [&](const Node* node) { return seen::className(*node) == screen; });
}

}  // namespace

Player::Player(Game& game, Album& album)
    : game_(game), album_(album), finger_([this](float seconds) { game_.step(seconds); }) {}

void Player::fail(const std::string& fault) {
  // An empty fault means success, so results of the finger can be passed on unchecked. Later
  // faults are dropped, so the message names the step that broke the script first.
  if (fault.empty() || isFaulty()) return;
  const Node* top = topScreen();
  fault_ = (top ? seen::className(*top) : "before the first screen") + ": " + fault;
}

void Player::watch(float seconds) {
  constexpr float kSlice = 0.1f, kCalm = 1;
  for (; seconds > 0 && !isFaulty(); seconds -= kSlice) {
    game_.step(kSlice);
    // Once set, this stays until the next tap, so a goal that closes again in a later slice is not
    // lost.
    hasCome_ = hasCome_ || (!goal_.empty() && isShown(goal_));
    if (as<UpdateScreen>(topScreen())) picture();  // it closes as soon as the packages are installed
    std::string shown = shownContent();
    // A change, cover or toast starts the calm anew. Otherwise the picture is taken in the one
    // slice in which calm_ goes from about 0.9 to 1, so a still page gets one call and not one per
    // slice.
    if (shown != shown_ || isCovered() || isToasting())
      calm_ = 0;
    else if (const float before = std::exchange(calm_, calm_ + kSlice); before < kCalm && calm_ >= kCalm)
      picture();
    shown_ = std::move(shown);
  }
}

void Player::picture() {
  const View view = look();
  album_.noteWarnings(view.screen);
  album_.meet(view);
}

void Player::keep() {
  watch(1);
  if (const Node* top = topScreen(); top && !isFaulty()) album_.add(seen::className(*top));
}

void Player::waitFor(const std::string& what) {
  float seconds = 300;  // longer than a match
  // Something already in sight returns at once without letting time pass. The forced draws come at
  // looks 0, 5 and so on up to 25, which makes six in about three seconds.
  for (int looks = 0; !isFaulty() && !sees(what); ++looks) {
    watch(0.1f);
    if (looks < 30 && looks % 5 == 0) stage::draw();  // lists place their rows when they are drawn
    seconds -= 0.1f;
    if (seconds <= 0) fail(what + " does not come; on the screen:\n" + seen::list());
  }
}

void Player::tap(const std::string& what, int which) {
  waitFor(what);
  // Longer than the second of calm in watch(), so that a still page gets its picture before the
  // tap changes it.
  watch(1.2f);
  stage::draw();
  std::string fault;
  for (int tries = 0; tries < 30 && !isFaulty(); ++tries) {  // some buttons can only be used after a while
    // Cleared before each try, so that a goal seen earlier does not satisfy arrive(). beforeTap()
    // also runs for each try, but afterTap() only for the one that works.
    hasCome_ = false;
    game_.beforeTap();
    fault = finger_.tap(what, which);
    if (fault.empty()) game_.afterTap();
    watch(0.3f);
    if (fault.empty()) return;
  }
  fail(fault);
}

void Player::tapPart(const std::string& whole, const std::string& part) {
  waitFor(whole);
  watch(1.2f);
  if (isFaulty()) return;
  hasCome_ = false;
  game_.beforeTap();  // first, since it may change the nodes on the screen
  const std::vector<Node*> wholes = seen::find(whole);
  Node* const node = wholes.empty() ? nullptr : wholes.front()->find(part);
  // On success the finger returns "", which fail() ignores. Unlike tap(), this makes a single try.
  fail(node ? finger_.tap(*node) : whole + " has no " + part + "; on the screen:\n" + seen::list());
  if (!isFaulty()) game_.afterTap();
  watch(0.3f);
}

void Player::scrollTo(const std::string& what, const std::string& list) {
  // The second number is for lists that scroll sideways.
  constexpr int kTries = 8, kTriesAlongIcons = 40;
  watch(1.2f);
  if (sees(what) && !sees(list)) return;  // in a tall window everything may be visible without a list
  waitFor(list);
  watch(1.2f);
  const auto* view = sees(list) ? as<ScrollView>(seen::find(list).front()) : nullptr;
  const bool isStrip = view && view->direction() == ScrollDirection::Horizontal;
  std::string fault;
  for (const float amount : {0.5f, -0.25f})  // then in the other direction, since the list may have moved past it
    for (int tries = 0; tries < (isStrip ? kTriesAlongIcons : kTries) && !isFaulty(); ++tries) {
      stage::draw();
      // A strip gets -1 and then 0.5 sideways, other lists 0.5 and then -0.25 up or down. The way
      // back uses half the distance, so it can stop at places that the first pass has jumped over.
      fault = finger_.scrollTo(what, list, isStrip ? Vec{-2 * amount, 0} : Vec{0, amount});
      if (fault.empty()) return;
    }
  fail(fault);
}

void Player::turnBack(const std::string& pages) {
  waitFor(pages);
  watch(1.2f);
  if (!isFaulty()) fail(finger_.drag(pages, {300, 0}));
}

void Player::closeNotices(const std::string& but) {
  constexpr int kNoticesAtMost = 10;
  watch(2);
  // Stops as soon as the awaited screen is there, so that its own close button is not tapped. The
  // limit ends the loop if close buttons keep coming.
  for (int notices = 0; notices < kNoticesAtMost && sees("close") && !isShown(but); ++notices) {
    tap("close");
    watch(1);
  }
}

void Player::arrive() {
  constexpr int kSecondsAtMost = 400;  // some screens open when a countdown ends
  // hasCome_ may already be true from the watch() at the end of a tap, and then no round is
  // needed. After a fault watch() returns at once, so the remaining rounds take no game time.
  for (int seconds = 0; seconds < kSecondsAtMost && !hasCome_; ++seconds) watch(1);
  watch(1.5f);
  if (!hasCome_) fail(goal_ + " does not come; on the screen:\n" + seen::list());
  if (isFaulty()) return;
  picture();
  // Covers a goal that the album has not met by now, for example because it closed before it was
  // still for a second.
  if (!album_.hasMet(goal_)) album_.add(goal_);
}

void Player::type(const std::string& box, const std::string& text) {
  waitFor(box);
  if (!isFaulty()) fail(finger_.type(box, text));
}

void Player::tapOn(const std::string& what, const std::string& until) {
  // Rounds that only wait count towards the hundred as well. When they run out, waitFor() still
  // allows up to 300 seconds before it reports a fault.
  for (int taps = 0; taps < 100 && !isFaulty() && !sees(until); ++taps)
    if (sees(what))
      tap(what);
    else
      watch(0.2f);
  waitFor(until);
}

void Player::followGuide() {
  constexpr int kLaterLessons = 14;  // later lessons depend on the team's level
  float silence = 0;                 // seconds since the last hint; a match may come before the next
  // Only rounds with a hint count as taps. Each round without one adds 0.8 to the silence, so
  // about 375 of them in a row end the loop.
  for (int taps = 0; taps < 100 && silence < 300 && !isFaulty();) {
    const Ref<GuideOverlay> guide(as<GuideOverlay>(topScreen()));
    if (!guide && user().getHelpStep() >= kLaterLessons) return;
    watch(0.8f);
    silence = guide ? 0 : silence + 0.8f;
    if (!guide) continue;
    ++taps;
    if (const auto* drag = as<NewbieHelperTouch>(guide.get())) {
      finger_.dragAt(drag->from(), drag->to() - drag->from());
      watch(1);
      continue;
    }
    // The pointer comes first, then the first tappable button inside the guide, and failing both
    // the middle of the guide. The finger is called directly, so there are no retries, and a
    // failed tap on a node ends the tutorial with its reason.
    std::vector<Node*> pointer = seen::find("here");
    for (Node* button : seen::tappable())
      if (pointer.empty() && as<ControlButton>(button) && button->isBelow(guide.get())) pointer = {button};
    pointer.empty() ? finger_.tapAt(seen::area(*guide).middle()) : fail(finger_.tap(*pointer.front()));
    watch(1);
  }
  // Also reached after a fault inside the loop, in which case fail() keeps the earlier one.
  fail("the tutorial never ends");
}

}  // namespace sample
