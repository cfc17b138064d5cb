/*
 * Leads new players through lessons, one step at a time. The team's data holds the lesson that is
 * due, while mHelpStep and mSubHelpStep hold the one in progress here. Screens report their steps;
 * begins() and goesOn() decide whether a step fits, and then a pop or a pointer is shown.
 * pointAt() also stores in hand_ where the pointer was shown, so that onAnswer() can help after a
 * refused request. Lessons end through endCurHelpStep3(), which moves the due lesson on.
 */
#include "Scenes/Common/Tutorial/NewbieHelper.h"

#include <algorithm>

#include "Base/ClubSettingKey.h"
#include "Control/LayerController.h"
#include "Data/Club/CommonOpenLevel.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Tutorial/NewbieHelperClick.h"
#include "Scenes/Common/Tutorial/NewbieHelperOpen.h"
#include "Scenes/Common/Tutorial/NewbieHelperPop.h"
#include "Util/Team/UserData.h"
#include "engine/base/settings.h"
#include "engine/base/single.h"

namespace {

// The last lesson that the server counts. The server never stores that it is finished, so it would begin again at each
// login. The phone therefore remembers this for each club.
constexpr int kLastCounted = lesson::kWorldRank;
std::string hadLastKey() { return clubSettingKey("lesson14"); }

int openLevel(int feature) { return CommonOpenLevel::getInstance()->getOpenLevelByType(feature); }

// Searches the whole tree below the node, as buttons often lie in nested layouts. The node itself
// is not tested.
bool holdsButtons(const Node& node) {
  return std::ranges::any_of(node.children(), [](const Ref<Node>& child) {
    const auto* widget = as<Widget>(child.get());
    return as<Control>(child.get()) || (widget && widget->isTouchable()) || holdsButtons(*child);
  });
}

// Returns the newest pop that has buttons. Others only show something, and close automatically.
Node* newestPop(const Node& below) {
  Node* newest = nullptr;
  for (const Ref<Node>& child : below.children()) {
    if (!child->isVisible()) continue;
    if (as<Pop>(child.get()) && holdsButtons(*child)) newest = child.get();
    // Later children replace earlier ones, and a pop inside a child replaces the child itself.
    // Hidden branches are skipped with all they contain.
    if (Node* inside = newestPop(*child)) newest = inside;
  }
  return newest;
}

}  // namespace

NewbieHelper* NewbieHelper::getInstance() { return single<NewbieHelper>(); }

void NewbieHelper::init() { notifications::add("answered", {this, &NewbieHelper::onAnswer}); }

void NewbieHelper::checkHelpStep(int step, Vec point) {
  if (!begins(step)) return;
  if (step == lesson::kAnnouncement) NewbieHelperOpen::show();
  NewbieHelperPop::show(step, 0, point);
}

bool NewbieHelper::isDue(int step) const {
  const int level = user().teamInfo.getLevel();
  const HelpLevelOpenVo* opened = CommonOpenLevel::getInstance()->getAllLevelOpenDic().at(level);
  // A lesson is due if the table names it for this level, or if its feature opens at exactly this
  // level. mLateLevel also admits lessons whose level has passed: with 12, a feature that opens at
  // 10 still counts.
  return (opened && opened->getType() == step) || level == openLevel(step) ||
         (mLateLevel > 0 && openLevel(step) <= mLateLevel);
}

bool NewbieHelper::checkHelpStepWithLevel(int step, Vec point) {
  if (!isDue(step) || !begins(step)) return false;
  pointAt(step * 100, point);
  return true;
}

// A lesson can fail in many ways, for example if the player does something else. After some tries the next lesson
// follows.
bool NewbieHelper::begins(int step) {
  // Once a sub-step was reached, the lesson is not begun again until endCurHelpStep3() sets
  // mSubHelpStep back to 0.
  if (!checkCurHelper(step) || mSubHelpStep != 0) return false;
  mHelpStep = step;
  hand_ = {};
  // The count of tries goes on while the same lesson begins again, and restarts with another one.
  if (std::exchange(tried_, step) != step) tries_ = 0;
  if (triesAgain() && !(step == kLastCounted && settings::getBool(hadLastKey()))) return true;
  giveUp();
  return false;
}

bool NewbieHelper::goesOn(int step, int sub) {
  // Sub-steps have to come without gaps: after 2 just 3 is accepted. Screens can therefore report
  // the same step repeatedly without showing it twice.
  if (mHelpStep != step || sub != mSubHelpStep + 1) return false;
  // The lesson has ended, but the player is still on its screen.
  if (sub == 1 && step > lesson::kAnnouncement && !checkCurHelper(step)) return false;
  mSubHelpStep = sub;
  return true;
}

void NewbieHelper::checkHelpStep(int step, int sub, Vec point) {
  if (!goesOn(step, sub)) return;
  // This step is explained by a pop, so the old pointer is forgotten, and onAnswer() does not
  // bring it back.
  hand_ = {};
  NewbieHelperPop::show(step, sub, point);
}

void NewbieHelper::checkSubHelpStep(int step, int sub, Vec point) {
  // The id joins both numbers: lesson 5 with sub-step 2 gives 502. The first pointer of a lesson
  // has sub-step 0, here 500.
  if (goesOn(step, sub)) pointAt(step * 100 + sub, point);
}

void NewbieHelper::pointAt(int id, Vec point) {
  Scene* scene = stage::running();
  hand_ = {id, point, LayerController::getInstance()->getCurLayer(), scene ? newestPop(*scene) : nullptr, {}};
  NewbieHelperClick::show(id, point, true);
}

// If the server refuses a request, the lesson could get stuck. The pointer is then shown again, or leads out of a
// screen that stays empty.
void NewbieHelper::onAnswer(int code) {
  Scene* scene = stage::running();
  if (hand_.id == 0 || !scene || GuideOverlay::isShown()) return;
  Node* shown = LayerController::getInstance()->getCurLayer();
  const bool sameScreen = hand_.screen.get() == shown;
  // The first other screen seen after the pointer counts as the one it led to. A third screen
  // means that the player went elsewhere, and the pointer is dropped. On the second one a success
  // keeps hand_, so that a later refusal there can still show the way back.
  if (!sameScreen && !hand_.next) hand_.next = shown;
  const bool wentElsewhere = !sameScreen && hand_.next.get() != shown;
  if (wentElsewhere || !checkCurHelper(mHelpStep) || (sameScreen && code == code::kSuccess)) hand_ = {};
  if (hand_.id == 0 || code == code::kSuccess) return;

  const Node* pop = newestPop(*scene);
  const bool samePop = pop == hand_.pop.get(), stays = sameScreen && samePop;
  // A pop that was not there when the pointer was shown explains the refusal itself, so the lesson
  // gives way to it.
  const bool saysWhatIsShort = pop && !samePop;
  if (saysWhatIsShort || (stays ? !triesAgain() : tries_ == kTries)) return giveUp();
  if (stays) return pointAt(hand_.id, hand_.point);
  // Cleared first, so that further refusals do not show the way back again.
  hand_ = {};
  NewbieHelperClick::show(NewbieHelperClick::kWayBack, backButton(), true);
}

bool NewbieHelper::checkCurHelper(int step) const { return user().getHelpStep() == step; }

int NewbieHelper::following() const {
  // Up to the announcement the lessons are numbered in sequence; after it the table of open levels
  // names the next one.
  return mHelpStep > lesson::kAnnouncement ? CommonOpenLevel::getInstance()->getNextHelpStep(mHelpStep) : mHelpStep + 1;
}

void NewbieHelper::giveUp() {
  constexpr int kNext[][2] = {{lesson::kFirstMatch, lesson::kLevelUp}, {lesson::kThirdMatch, lesson::kAnnouncement}};
  // Has to run first, because it sets the regular next lesson, which the table then replaces for
  // two of the matches. It leaves mHelpStep unchanged, so the comparison below still sees the
  // lesson that ended.
  endCurHelpStep3();
  for (const auto& [step, next] : kNext)
    if (mHelpStep == step) user().setHelpStep(next);
}

void NewbieHelper::endCurHelpStep() {
  endCurHelpStep3();
  if (mHelpStep == lesson::kFirstMatch) user().setHelpStep(lesson::kLevelUp);
  goToTab(tab::kHome);
}

void NewbieHelper::endCurHelpStep2() {
  endCurHelpStep3();
  LayerController::getInstance()->popSubLayer();
}

void NewbieHelper::endCurHelpStep3() {
  // Stored before the due lesson moves on; begins() reads this mark at the next login and skips
  // the lesson.
  if (mHelpStep == kLastCounted) settings::setBool(hadLastKey(), true);
  user().setHelpStep(following());
  mSubHelpStep = 0;
  hand_ = {};
}

void NewbieHelper::checkEnterGuide(int feature) { NewbieHelperEnterPop::show(feature); }

Vec NewbieHelper::middleOf(const Node& shown) { return shown.toWorld(shown.size().middle()); }
Vec NewbieHelper::backButton() { return {80, barButtonY()}; }
