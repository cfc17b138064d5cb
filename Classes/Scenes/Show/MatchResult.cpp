/*
 * Shared logic of the screens that close a match or a sweep. A derived screen calls begin() first
 * and goes on only if it returns true, since the other methods read the current model through
 * MatchCommon without a check. takeGains() books the goods and remembers a new level in risenTo_,
 * and finish() later announces that level and opens the back key. The drawing helpers between them
 * only read the model. The ways out differ in what they post or pop first.
 */
#include "Scenes/Show/MatchResult.h"

#include <algorithm>

#include "Base/StringHelp.h"
#include "Control/LayerController.h"
#include "Control/TapItem.h"
#include "Data/Club/UserLevel.h"
#include "Scenes/Show/LevelUp.h"
#include "Scenes/Show/MatchCommon.h"
#include "Scenes/Show/RewardCards.h"
#include "Scenes/Show/WonCards.h"
#include "Scenes/Tutorial/NewbieHelperOpen.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Phone/Channel.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kEndButtonBelow = 300;  // the middle of the window

// Turns the progress within a level from a fraction into per cent, the scale on which the bar's
// steps run from 0 to 100.
float levelPercent(int level, long long total) {
  return 100 * UserLevel::getInstance()->getProgress(level, total).part();
}

}  // namespace

const MatchModel& MatchResult::model() const { return *MatchCommon::getInstance()->model(); }
const MatchGains& MatchResult::gains() const { return model().gains; }
int MatchResult::type() const { return MatchCommon::getInstance()->matchType(); }
// Negative after a loss: 2:3 gives -1. A draw gives 0, which hasWon() accepts but addMarks() does
// not.
int MatchResult::lead() const { return model().home.score - model().away.score; }
// The business game's answer says so itself.
bool MatchResult::hasWon() const { return type() == 11 ? model().getMatchStatus() == 1 : lead() >= 0; }
bool MatchResult::isOneOf(std::initializer_list<int> types) const {
  return std::ranges::find(types, type()) != types.end();
}

bool MatchResult::isForWinner() const { return isOneOf({1, 3, 4, 22}); }

// The number 2 has a text of its own; other positive numbers are put into the second text.
std::string MatchResult::activityText() const {
  const int number = gains().activityNum;
  if (number <= 0) return "";
  const std::string text = StringHelp::get("matchresult.xml", number == 2 ? "jifen1" : "jifen2");
  return number == 2 ? text : format(text, number);
}

bool MatchResult::begin() {
  takeTouches(kPriority);
  observe("matchresult", &MatchResult::leave);
  return MatchCommon::getInstance()->model() != nullptr;
}

// Types 2, 11 and 17 book their drops even after a loss. Types 1, 3, 4 and 22 hand them to
// addWonCards, and only if not lost. For other types the drops are not booked here. Must run
// before finish(), which relies on risenTo_, and only once, since each run books again.
void MatchResult::takeGains() {
  if (isOneOf({2, 11, 17})) {  // into the team's stock, whatever the result
    for (const Ref<GoodsExVo>& goods : gains().drops)
      PropertyUtil::updateProperty(goods->getGoodsType(), goods->getGoodsId(), goods->getGoodsNum());
  } else if (isForWinner() && hasWon()) {
    addWonCards(gains().drops);
  }
  // An old level of 0 or less does not count as a starting point: 0 to 1 announces nothing, 4 to 6
  // does.
  if (gains().newLevel <= gains().oldLevel || gains().oldLevel <= 0) return;
  showLevelupTips(gains().oldLevel, gains().newLevel);
  SdkUtil::getInstance()->submitSdkExtendDataLvUp();
  risenTo_ = gains().newLevel;
}

std::vector<Ref<Node>> MatchResult::dropIcons(const std::vector<Ref<GoodsExVo>>& goods) const {
  std::vector<Ref<Node>> icons;
  for (const Ref<GoodsExVo>& one : goods)
    if (const auto icon = PropertyUtil::getInstance()->CreateProperty2(*one, true, false, 0, "0-0"))
      icons.push_back(icon);
  return icons;
}

Label* MatchResult::addText(Node& on, const std::string& text, float size, Vec place, Vec anchor, Color color) const {
  auto* label = on.add(make<Label>(text, size, color), place);
  label->setAnchor(anchor);
  return label;
}

void MatchResult::addLevelBar(Node& on, const char* fill, const char* ground, Vec place) const {
  on.add(make<Sprite>(ground), place);
  auto* bar = on.add(make<ProgressBar>(make<Sprite>(fill)), place);
  bar->setAnchor(0.5f, 0.5f);
  // Rising from level 4 to 6 gives two full runs: from the old share to 100 in 0.4 seconds, then 0
  // to 100 in one second. The last step goes from 0 to the new share. Without a rise there is just
  // one step, from the old share to the new. The end is never below 10, so a share of 3 is drawn
  // as 10.
  const int gained = std::max(gains().newLevel - gains().oldLevel, 0);
  const float from = levelPercent(gains().oldLevel, gains().oldTotal),
              to = std::max(levelPercent(gains().newLevel, gains().newTotal), 10.0f);
  std::vector<act::Any> steps{act::delay(0.5f)};
  for (int i = 0; i < gained; ++i) steps.push_back(act::progressFromTo(i == 0 ? 0.4f : 1, i == 0 ? from : 0, 100));
  steps.push_back(act::progressFromTo(gained ? 0.4f : 0.2f, gained ? 0 : from, to));
  bar->run(act::sequence(steps));
}

// The place is a copy, so moving it by 30 affects only the second mark, which closes up to the
// left when the first is absent.
void MatchResult::addMarks(Node& on, Vec place, int bit, const char* more, const char* twice) const {
  const int privilege = UserData::getInstance()->teamInfo.getPrivilege();
  if ((privilege == 2 || privilege == 4) && lead() > 0) {
    on.add(make<Sprite>(more), place)->setAnchor(0, 0.5f);
    place.x += 30;
  }
  if (type() == 3 && (gains().activityNum & bit)) on.add(make<Sprite>(twice), place)->setAnchor(0, 0.5f);
}

// The arguments are the goals already shown, and what the final score has beyond them is the
// shoot-out. With 5:4 in the model and 1:1 shown, the text gets 4 and 3. No difference on either
// side means no text.
void MatchResult::addPenalties(Node& on, int home, int away, Vec place) const {
  home = model().home.score - home, away = model().away.score - away;
  if (home == 0 && away == 0) return;
  const std::string text = format(StringHelp::get("matchresult.xml", "dianqiu"), home, away);
  addText(on, text, 22, place, {0.5f, 0.5f}, {3, 255, 255});
}

void MatchResult::addAdvice(Node& on, Vec place) {
  if (isOneOf({9, 12, 13, 16, 17, 18, 20, 23})) return;
  auto* speech = on.add(make<Sprite>("tongjipanel.png"), place);
  const int club = UserData::getInstance()->teamInfo.getClub();
  speech->add(make<Sprite>(AuditUtil::getInstance()->getHelperImage(club)), 80, 68)->setScale(0.5f);
  on.add(GmControl::createButton("bianqiang000_1t.png", "bianqiang000_2t.png", "",
                                 {this, &MatchResult::qianghuaCallback}, kPriority - 1),
         place + Vec{70, -30})
      ->setName("stronger");
}

bool MatchResult::hasCards() const { return hasWon() && gains().boss != 0 && !gains().cards.empty(); }

void MatchResult::addCards(Node& on, Vec place, const Call<>& shown) const {
  on.add(make<RewardCards>(gains().cards, kPriority - 1), place)->onShown(shown);
}

// On the next step, when this screen is on stage and the hints can lie over it.
void MatchResult::finish() {
  isComplete_ = true;
  if (risenTo_ > 0) scheduleOnce(&MatchResult::showNewLevel, 0);
  if (hasWon()) scheduleOnce(&MatchResult::goOnWithLesson, risenTo_ > 0 ? 3.5f : 0);  // the level first
}
void MatchResult::showNewLevel() { NewbieHelperLevel::show(risenTo_, sweep_); }
// The hint points to the end button: on a screen 960 high, y is 480 - 300 = 180.
void MatchResult::goOnWithLesson() { checkStepGuideCareerMatch({520, height() / 2 - kEndButtonBelow}); }

// The key counts as handled even before finish(), so it cannot close a screen that is still
// running.
bool MatchResult::backKey() {
  if (isComplete_) fanhuiCallback();
  return true;
}

// Reached from the buttons and from the "matchresult" notification, so the flag keeps a second
// call from leaving the match twice. A sweep only removes its own screen.
void MatchResult::leave() {
  if (left_) return;
  left_ = true;
  if (!sweep_) MatchCommon::getInstance()->leave();
  remove();
}

void MatchResult::fanhuiCallback() {
  if (type() == 4) notifications::post("updatesaodang");
  if (type() == 17) notifications::post("GloryLayerSaodang");
  leave();
}

void MatchResult::qianghuaCallback() {
  UserData::getInstance()->setHelpPop(true);
  // Type 21 closes two sub-layers and type 22 three; the others close none.
  for (int screens = type() == 21 ? 2 : type() == 22 ? 3 : 0; screens > 0; --screens)
    LayerController::getInstance()->popSubLayer();
  leave();
}

// Goes round leave(), so MatchCommon is not told to end anything.
void MatchResult::saodangCallback() {
  notifications::post("zaicisaodang");
  remove();
}
