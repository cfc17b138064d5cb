#include "Scenes/Matches/Show/LevelUp.h"

#include <algorithm>
#include <span>

#include "Data/Lineup/SubPos.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr int kDuels[] = {10, 17, 25, 30, 35, 40};
constexpr int kFund[] = {30, 45, 60, 65, 70, 75, 80, 85, 90};

bool isOneOf(std::span<const int> levels, int level) { return std::ranges::find(levels, level) != levels.end(); }

}  // namespace

Ref<Action> levelBarRun(float from, int levelsGained, float to) {
  constexpr int kMostFills = 10;
  const int fills = std::clamp(levelsGained, 0, kMostFills);
  std::vector<act::Any> steps{act::delay(0.5f)};
  for (int i = 0; i < fills; ++i) steps.push_back(act::progressFromTo(i == 0 ? 0.4f : 1, i == 0 ? from : 0, 100));
  steps.push_back(act::progressFromTo(fills ? 0.4f : 0.2f, fills ? 0 : from, to));
  return act::sequence(steps);
}

void showLevelupTips(int oldLevel, int newLevel) {
  if (newLevel <= oldLevel) return;
  TipUtil& tips = *TipUtil::getInstance();
  if (newLevel % 5 == 0 && newLevel <= 200)
    tips.setLevelPackage(tips.getLevelPackage() + (newLevel - oldLevel) / 5 + 1);
  if (isOneOf(kDuels, newLevel)) tips.setDuikangCount(tips.getDuikangCount() + 1);
  if (newLevel == 20) tips.setSaishiCount(tips.getSaishiCount() + 1);
  if (newLevel == 40) tips.setQualifyingTip(1);
  if (newLevel == 100) {
    tips.setSenoriCoachStatus(1);
    tips.setSuperDevelopTip(1);
  }
  if (newLevel == 120) tips.setStadiumCheerStatus(1);
  if (tips.getJijingOpenStatus() && (newLevel == 10 || (tips.getJijingBuyStatus() && isOneOf(kFund, newLevel))))
    tips.setJijingAwardStatus(tips.getJijingAwardStatus() + 1);
  // The lineup fetches the places on the bench anew.
  if (newLevel > 1 && SubPos::getInstance()->getSubPosByLevel(newLevel) > 0) user().subPositionDic.clear();
  dotsChanged();
}

void checkStepGuideCareerMatch(Vec wayOut) {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  for (const int lesson : {6, 8, 10}) guide.checkHelpStep(lesson, 6, wayOut);
  guide.checkSubHelpStep(11, 13, wayOut);
}
