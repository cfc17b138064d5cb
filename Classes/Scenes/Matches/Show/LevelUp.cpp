/*
 * Turns a rise of the team's level into what the player sees: an action for the level bar,
 * counters and flags for the red dots, and the next steps of tutorial lessons. The functions are
 * independent of one another and keep no state here; the dots live in TipUtil and the lineup data
 * in the user's record.
 */
#include "Scenes/Matches/Show/LevelUp.h"

#include <algorithm>

#include "Data/Lineup/SubPos.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr int kDuels[] = {10, 17, 25, 30, 35, 40};
constexpr int kFund[] = {30, 45, 60, 65, 70, 75, 80, 85, 90};

}  // namespace

Ref<Action> levelBarRun(float from, int levelsGained, float to) {
  constexpr int kMostFills = 10;
  // From 30 with two levels gained to 50, the bar waits 0.5 s, then runs 30 to 100, 0 to 100 and 0
  // to 50. Without a gain it runs straight from 30 to 50. The limit keeps a huge jump from playing
  // for too long.
  const int fills = std::clamp(levelsGained, 0, kMostFills);
  std::vector<act::Any> steps{act::delay(0.5f)};
  for (int i = 0; i < fills; ++i) steps.push_back(act::progressFromTo(i == 0 ? 0.4f : 1, i == 0 ? from : 0, 100));
  steps.push_back(act::progressFromTo(fills ? 0.4f : 0.2f, fills ? 0 : from, to));
  return act::sequence(steps);
}

void showLevelupTips(int oldLevel, int newLevel) {
  if (newLevel <= oldLevel) return;
  TipUtil& tips = *TipUtil::getInstance();
  // The old level is excluded and the new one included, so a jump from 9 to 12 passes 10, and a
  // later rise from 12 does not count it again.
  const auto passed = [&](int level) { return oldLevel < level && level <= newLevel; };
  // One package for every fifth level up to 200: from 14 to 21 this adds 21 / 5 - 14 / 5 = 4 - 2 =
  // 2.
  tips.setLevelPackage(tips.getLevelPackage() + std::min(newLevel, 200) / 5 - std::min(oldLevel, 200) / 5);
  // Adds one even if several of these levels are passed at once, as from 9 to 26.
  if (std::ranges::any_of(kDuels, passed)) tips.setDuikangCount(tips.getDuikangCount() + 1);
  if (passed(20)) tips.setSaishiCount(tips.getSaishiCount() + 1);
  if (passed(40)) tips.setQualifyingTip(1);
  if (passed(100)) {
    tips.setSenoriCoachStatus(1);
    tips.setSuperDevelopTip(1);
  }
  if (passed(120)) tips.setStadiumCheerStatus(1);
  // Level 10 counts before the fund is bought, the levels in kFund only afterwards.
  if (tips.getJijingOpenStatus() && (passed(10) || (tips.getJijingBuyStatus() && std::ranges::any_of(kFund, passed))))
    tips.setJijingAwardStatus(tips.getJijingAwardStatus() + 1);
  // The lineup then loads the positions on the bench again.
  if (newLevel - oldLevel > 1 || SubPos::getInstance()->getSubPosByLevel(newLevel) > 0) user().subPositionDic.clear();
  dotsChanged();
}

void checkStepGuideCareerMatch(Vec wayOut) {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  for (const int lesson : lesson::kCareerMatches) guide.checkHelpStep(lesson, 6, wayOut);
  guide.checkSubHelpStep(lesson::kTactics, 13, wayOut);
}
