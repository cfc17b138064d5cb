/*
 * Supplies the parts and exits that the result screens of matches and sweeps share. A derived
 * screen calls begin() first, which covers the screen behind and notes the winnings, then places
 * numbers, bars and cards with the helpers, and calls finish() last. Until finish() the back key
 * does nothing. The exits go through leave(), except for a repeated sweep, which just removes the
 * screen.
 */
#include "Scenes/Matches/Show/MatchResult.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/TapItem.h"
#include "Data/Club/UserLevel.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Tutorial/NewbieHelperOpen.h"
#include "Scenes/Matches/Show/LevelUp.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Scenes/Matches/Show/RewardCards.h"
#include "Scenes/Matches/Show/WonCards.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"

namespace {

float levelPercent(int level, long long total) {
  return 100 * UserLevel::getInstance()->getProgress(level, total).part();
}

}  // namespace

void MatchResult::begin() {
  takeTouches();
  observe("matchresult", &MatchResult::leave);
  add(make<NineSlice>("showmask.png"), size().middle())->setSize(width(), height());
  noteWinnings(match(), kind());
}

std::vector<Ref<Node>> MatchResult::iconsOf(const MatchGains::Drops& goods) {
  std::vector<Ref<Node>> icons;
  // Goods without an icon are skipped, so the result can be shorter than the list and its indices
  // don't match those of the goods.
  for (const Ref<GoodsExVo>& one : goods)
    if (const auto icon = goodsIcon(*one, {.counts = true})) icons.push_back(icon);
  return icons;
}

AtlasLabel* MatchResult::addNumber(Node& on, int number, Vec place, Vec anchor) {
  // The picture font starts at "/", the character just before "0", so the digits begin at its
  // second cell.
  auto* digits = on.add(make<AtlasLabel>(std::to_string(number), "score002.png", 22.0f, 39.0f, '/'), place);
  digits->setAnchor(anchor);
  return digits;
}

void MatchResult::addPrivilegeHint(Node& on, Vec place) {
  addText(on, texts::matchresult("guizu2"), place, {.color = {255, 0, 0}, .anchor = 0.5f});
}

void MatchResult::addLevel(Node& on, Vec mark, Vec number) const {
  on.add(make<Sprite>("lv002.png"), mark);
  // If newLevel is below oldLevel, the old level is shown.
  const int level = std::max(gains().oldLevel, gains().newLevel);
  on.add(make<AtlasLabel>(std::to_string(level), "num001.png", 17.0f, 22.0f), number)->setAnchor(kLeft);
}

void MatchResult::addLevelBar(Node& on, const char* fill, const char* ground, Vec place) const {
  on.add(make<Sprite>(ground), place)->setOpacity(50);
  auto* bar = on.add(make<ProgressBar>(make<Sprite>(fill)), place);
  bar->setAnchor(kMiddle);
  // The end is raised to at least 10 percent, so a team at 3 percent of its new level still sees a
  // filled piece. From level 12 to 14 the bar fills twice and then stops at "to"; without a rise
  // the count is 0.
  const float from = levelPercent(gains().oldLevel, gains().oldTotal),
              to = std::max(levelPercent(gains().newLevel, gains().newTotal), 10.0f);
  bar->run(levelBarRun(from, hasRisen() ? gains().newLevel - gains().oldLevel : 0, to));
}

void MatchResult::addMarks(Node& on, Vec place, Doubled what, const char* more, const char* twice) const {
  const int privilege = user().teamInfo.getPrivilege();
  // The first mark moves the place 30 to the right, so that the second stands beside it when both
  // apply.
  if ((privilege == 2 || privilege == 4) && match().lead() > 0) {
    on.add(make<Sprite>(more), place)->setAnchor(kLeft);
    place.x += 30;
  }
  // activityNum holds one bit for each doubling: 1 marks experience, 2 marks coins, and 3 marks
  // both.
  if (gains().activityNum & what) on.add(make<Sprite>(twice), place)->setAnchor(kLeft);
}

void MatchResult::addAdvice(Node& on, Vec speech, Vec button) {
  if (!kind().advises) return;
  const int club = user().teamInfo.getClub();
  auto* board = on.add(make<Sprite>("tongjipanel.png"), speech);
  board->add(make<Sprite>(AuditUtil::getInstance()->getHelperImage(club)), 80, 68)->setScale(0.5f);
  on.add(GmControl::createButton("bianqiang000_1t.png", "bianqiang000_2t.png", {this, &MatchResult::qianghuaCallback}),
         button)
      ->setName("stronger");
}

bool MatchResult::hasCards() const { return match().hasWon() && gains().boss != 0 && !gains().cards.empty(); }

void MatchResult::addCards(Node& on, Vec middle, const Call<>& shown) const {
  on.add(make<RewardCards>(gains().cards), middle)->onShown(shown);
}

// The level pop opens in the next frame, when this screen is on stage.
void MatchResult::finish() {
  // From here on backKey() closes the screen; until now it swallowed the key.
  isComplete_ = true;
  if (hasRisen()) scheduleOnce(&MatchResult::showNewLevel, 0);
}

void MatchResult::showNewLevel() {
  NewbieHelperLevel::show(gains().oldLevel, gains().newLevel, saoDang() != MatchKind::NoSweep);
}

float MatchResult::endX() const {
  // 420 and kAgainX = 220 lie evenly around 320, the middle of a window 640 wide. Without a second
  // button the end button takes 320 itself, but only after a won InTheMiddle sweep without cards;
  // otherwise it stands at 520.
  if (isRepeatable()) return 420;
  return saoDang() == MatchKind::InTheMiddle && match().hasWon() && !hasCards() ? 320 : 520;
}

bool MatchResult::backKey() {
  if (isComplete_) fanhuiCallback();
  return true;
}

void MatchResult::leave() {
  // A button and the "matchresult" notification can both lead here, and only the first call
  // counts. A sweep lies over the screen that started it, so removing this layer is enough; a
  // played match also has to leave its scene.
  if (hasLeft_) return;
  hasLeft_ = true;
  if (!saoDang()) MatchCommon::leave(kind());
  remove();
}

void MatchResult::fanhuiCallback() {
  if (kind().ended) notifications::post(kind().ended);
  leave();
}

void MatchResult::zhenrongCallback() {
  leave();
  goToTab(tab::kLineup);
}

void MatchResult::shangchengCallback() {
  leave();
  openScreen("NewStoreLayer");
}

void MatchResult::saodangCallback() {
  notifications::post("zaicisaodang");
  remove();
}

void MatchResult::qianghuaCallback() {
  // Set before leaving, so that the flag is already there when the home tab opens.
  user().setHelpPop(true);
  leave();
  goToTab(tab::kHome);
}
