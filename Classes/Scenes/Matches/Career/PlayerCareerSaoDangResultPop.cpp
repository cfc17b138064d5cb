/*
 * Shows what a series of sweeps has won. show() passes the result to noteWinnings() before it
 * builds the pop, and init() lays the pop out from the same result: the pay with its marks, the
 * level bar and the list of sweeps. The bar runs from the old progress to the new one, and a rise
 * in level also opens a second pop one frame later. SweepList fills the list by calling back
 * addSweep() with an index into the result.
 */
#include "Scenes/Matches/Career/PlayerCareerSaoDangResultPop.h"

#include "Base/Texts.h"
#include "Data/Club/UserLevel.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Tutorial/NewbieHelperOpen.h"
#include "Scenes/Matches/Shared/SweepList.h"
#include "Scenes/Matches/Show/LevelUp.h"
#include "Scenes/Matches/Show/WonCards.h"
#include "Util/Clock/Moments.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Returns the least percentage of the bar that is always filled.
float leastLevelPercent(int level) { return level < 100 ? 10.0f : level <= 200 ? 5.0f : 2.0f; }

}  // namespace

// Without a screen, the pop goes over the running stage. The notification is posted after the pop
// has been put up, so whatever a listener opens comes later than this pop.
PlayerCareerSaoDangResultPop* PlayerCareerSaoDangResultPop::show(Node* screen, const CareerSweep& sweep,
                                                                 PlayerCareerPveModel& result) {
  noteWinnings(result, {});
  auto* pop = over(screen ? screen : stage::running(), make<PlayerCareerSaoDangResultPop>(sweep, result), kOverScreen);
  notifications::post("closeSaodangPop");
  return pop;
}

bool PlayerCareerSaoDangResultPop::init() {
  // These are bits of activityNum, so a value of 3 doubles both kinds of pay. An experience card
  // adds the mark to the experience but not to the coins.
  constexpr int kDoubleExperience = 1, kDoubleCoin = 2;
  const MatchGains& gains = result_->gains;
  const bool hasExperienceCard = !Util::checkTimeStatus(user().getExpCardTime());
  addFrame("pop_bg2.png", {this, &Pop::close});
  addOffer(-211, -264);
  addPay("exp", gains.experience, 80, (gains.activityNum & kDoubleExperience) || hasExperienceCard);
  addPay("ouyuan", gains.coin, -150, gains.activityNum & kDoubleCoin);
  addText(content(), texts::matchresult("guizu2"), {0, 156}, {.size = 18, .color = colors::yellow, .anchor = 0.5f});
  addLevel();
  addSweeps();
  return true;
}

// remove() comes first, so listeners are told when the pop has already been taken down.
void PlayerCareerSaoDangResultPop::close() {
  remove();
  notifications::post("closeSaodangPop");
}

// The caption ends at x and the amount follows it. Then x becomes the place of the next mark: with
// an amount 40 wide at x = 80, the first mark stands at 125 and a second one at 155.
void PlayerCareerSaoDangResultPop::addPay(const char* captionKey, int amount, float x, bool doubled) {
  constexpr float kLine = 188;
  addText(content(), texts::matchresult(captionKey), {x, kLine}, {.size = 18, .anchor = 1});
  x += addText(content(), std::to_string(amount), {x, kLine}, {.size = 18})->width() + 5;
  const auto addMark = [&](const char* picture, const char* name) {
    Sprite* mark = content().add(make<Sprite>(picture), x, kLine);
    mark->setAnchor(0, 0.5f);
    mark->setScale(0.8f);
    mark->setName(formatted("%s %s", captionKey, name));
    // The lambda changes the x of addPay() itself, so a mark that is left out leaves no gap.
    x += 30;
  };
  const int privilege = user().teamInfo.getPrivilege();
  if (privilege == 2 || privilege == 4) addMark("me_buf_up.png", "raised");
  if (doubled) addMark("me_buf_double.png", "doubled");
}

void PlayerCareerSaoDangResultPop::addLevel() {
  constexpr Vec kNumber{-180, 220}, kBar{38, 220};
  const MatchGains& gains = result_->gains;
  // Stays 0 if the old level is not known (0 or less) or has not been passed. The label then shows
  // the old level, and no level pop is scheduled.
  const int risen = gains.oldLevel > 0 && gains.newLevel > gains.oldLevel ? gains.newLevel - gains.oldLevel : 0;
  const auto percent = [&](int level, long long experience) {
    // Both ends of the run use the least percentage of the new level. At new level 50, a progress
    // of 3 percent is drawn as 10.
    return std::max(100 * UserLevel::getInstance()->getProgress(level, experience).part(),
                    leastLevelPercent(gains.newLevel));
  };
  content().add(make<Sprite>("lv002.png"), kNumber)->setAnchor(1, 0.5f);
  auto* level =
      content().add(make<AtlasLabel>(std::to_string(gains.oldLevel + risen), "num001.png", 17.0f, 22.0f), kNumber);
  level->setAnchor(0, 0.5f);
  level->setName("level");
  content().add(make<Sprite>("expProgress1.png"), kBar)->setOpacity(50);
  auto* bar = content().add(make<ProgressBar>(make<Sprite>("expProgress2.png")), kBar);
  bar->setAnchor(0.5f, 0.5f);
  bar->setName("level bar");
  bar->setPercent(percent(gains.oldLevel, gains.oldTotal));
  bar->run(levelBarRun(bar->percent(), risen, percent(gains.newLevel, gains.newTotal)));
  // From the next frame on, this pop is on stage, so that the other one can be opened over it.
  if (risen > 0) scheduleOnce(&PlayerCareerSaoDangResultPop::showNewLevel, 0);
}

void PlayerCareerSaoDangResultPop::showNewLevel() {
  NewbieHelperLevel::show(result_->gains.oldLevel, result_->gains.newLevel, true);
}

void PlayerCareerSaoDangResultPop::addSweeps() {
  auto* title = content().add(make<ImageView>("img_title2.png"), 0, 273);
  title->setName("title");
  auto* list = addWidgets(content())->add(make<ListView>(), -236, -181);
  list->setSize(475, 316);
  list->setName("sweeps");
  sweeps_ = add(make<SweepList>(list, title, SweepList::MakeRow{this, &PlayerCareerSaoDangResultPop::addSweep}));
  if (TipUtil::getInstance()->getScoutMallStatus() > 0)  // the scouts' offer is about to cover the list
    sweeps_->showAtOnce(result_->sweeps.size());
  else
    sweeps_->reveal(result_->sweeps.size());
}

void PlayerCareerSaoDangResultPop::addSweep(size_t index) {
  // The index counts from 0, but the number shown in the row counts from 1.
  Widget* row = sweeps_->appendRow({475, 130}, 117, "current_count", static_cast<long long>(index) + 1);
  SweepList::addGoods(*row, result_->sweeps[index]);
}
