#include "Scenes/Home/HomeScreen/HomeTips.h"

#include <algorithm>

#include "Base/ConfigInfo.h"
#include "Scenes/Home/Daily/EveryDayLayer.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"
#include "Util/Tips/TipUtil.h"

namespace homeTips {
namespace {

int level() { return user().teamInfo.getLevel(); }
bool isOpen(int activity) { return ActivityUtil::getInstance()->isOpen(activity); }
// 1 when the activity is open and was not looked at today.
int unseen(int activity) { return isOpen(activity) ? ActivityUtil::getInstance()->getActivityStatus(activity) : 0; }

int daily() {
  const TipUtil& tips = *TipUtil::getInstance();
  const ActivityUtil& activities = *ActivityUtil::getInstance();
  const int found = level() >= 70 && isOpen(210) && (unseen(210) >= 1 || tips.getResFindbackStatus() >= 1);
  return found + activities.getActivityStatus(201) + tips.getQuizAwardStatus() + activities.getActivityStatus(58) +
         tips.getActivityFundStatus() + tips.getStartPackageStatus() + tips.getDailyTaskGiftCount() +
         EveryDayLayer::freeStaminaCount() + tips.getFootballTriviaStatus() + tips.getWeekTaskStatus();
}

// "cat" counts for activity 82: the button and the page total look at different flags there.
int activities(int cat) {
  const TipUtil& t = *TipUtil::getInstance();
  // These count whether their activities are open or not.
  const int always = t.getLevelPackage() + t.getJijingAwardStatus() + t.getFestStatus() + t.getDiamondStatus() +
                     t.getEqExchangeStatus() + t.getDirectCostStatus() + t.getSingleRechargeStatus() +
                     t.getAnniversaryTaskStatus() + t.getOnTimeGatherStatus() + t.getScratchStatus() +
                     t.getFourYearGiftStatus() + t.getFourYearBingoStatus() + t.getSpecialMaganizeStatus() +
                     t.getEuroTrouTip() + t.getAmerTrouTip();
  if (always >= 1) return always;

  int sum = t.getActivityOlypics() == 2;
  for (int type : {3,  12, 17, 18, 27, 29, 31, 32, 36, 38, 39, 43, 49, 50,  51,  59, 61,
                   67, 69, 70, 73, 84, 85, 86, 87, 90, 95, 97, 98, 99, 100, 105, 212})
    sum += unseen(type);
  const struct {
    int type, count;
  } both[] = {{1, t.getBootStatus()},           {4, t.getRechargeStatus()},           {5, t.getConsStatus()},
              {30, t.getNewSeverAward()},       {56, t.getActivityHuntStatus()},      {88, t.getFourYearGiftStatus()},
              {89, t.getFourYearBingoStatus()}, {96, t.getFlipjoyStatus()},           {102, t.getLuckyTreeStatus()},
              {103, t.getZorUvStatus()},        {104, t.getFootballTrialsStatus()},   {108, t.getWriteLegendStatus()},
              {111, t.getBootUniverseStatus()}, {213, t.getNationalCountryAwardTip()}},
    alone[] = {{13, t.getCumulativeLogin()},       {40, t.getLuxurySign()},
               {54, t.getSingleRechargeStatus()},  {62, t.getOnTimeGatherStatus()},
               {63, t.getAnniversaryTaskStatus()}, {106, t.getSpecialMaganizeStatus()},
               {211, t.getLuxuryBingoStatus()}};
  for (const auto& [type, also] : both)
    if (isOpen(type)) sum += unseen(type) + also;
  for (const auto& [type, also] : alone)
    if (isOpen(type)) sum += also;
  sum += unseen(74) * t.getPlutusCatStatus() + unseen(82) * cat;
  if (level() >= 25) sum += unseen(79);
  if (level() >= 40 && isOpen(92)) sum += unseen(92) + t.getAsianCupStatus();
  return sum;
}

int grounds() {
  const TipUtil& t = *TipUtil::getInstance();
  return t.getStadiumStatus() + t.getCoachJinjieStatus() + t.getCoachAwakeStatus() + t.getInfiPlayerCuer() +
         t.getTeensStatus() + t.getFitnessCenterTip() + t.getAdvertiseAwardStatus() + t.getCulturalTourismTip();
}

int handbook() {
  const TipUtil& t = *TipUtil::getInstance();
  const int palace = level() >= 75 ? t.getGuideGloryPalaceTip() + t.getPlayerAchieveTip() : 0;
  return palace + t.getEquipAchieveAward() + t.getEquipAchieveiTip();
}

}  // namespace

int ofButton(int page, int button) {
  const TipUtil& t = *TipUtil::getInstance();
  switch (6 * page + button) {
    case 0:
      return t.getNewDebrisStatus();
    case 1:
      return t.getSuperDevelopTip();
    case 2:
      return t.getSocietyTip();
    case 3:
      return grounds() + t.getPlayerAppoint();
    case 4:
      return daily();
    case 5:
      return activities(t.getPlutusCatStatus());
    case 8:
      return ConfigInfo::getInstance()->getRealNameAward();
    case 9:
      return t.getAchievementStatus() == 2;
    case 10:
      return handbook();
    default:
      return 0;
  }
}

int ofPage(int page) {
  const TipUtil& t = *TipUtil::getInstance();
  if (page == 1) return handbook() + ConfigInfo::getInstance()->getRealNameAward() + (t.getAchievementStatus() == 2);
  return activities(t.getScratchStatus()) + daily() + t.getSocietyTip() + t.getSuperDevelopTip() + grounds() +
         t.getNewDebrisStatus();
}

int ofMatches() {
  const TipUtil& t = *TipUtil::getInstance();
  const int modes[] = {t.getDuikangCount(),
                       t.getRichStatus() == 1,
                       t.getTowerStatus() == 1,
                       t.getCupStatus() == 1,
                       t.getCrossServerStatus() == 1,
                       t.getTacticalMatchAwardStatus() + (t.getFierceStatus() == 1),
                       t.getBusinessStatus(),
                       t.getGloryStatus() == 0 ? t.getStoryStatus() + t.getGloryTip() : 0,
                       t.getNationTip(),
                       t.getPeakSweepStatus() == 1 ? 0 : t.getPeakTip(),
                       t.getChampionStatus() == 1 ? t.getChampionTip() + t.getChampionAward() : 0,
                       t.getBwcStatus() == 1 ? t.getBwcTip() + t.getBwcAward() : 0,
                       t.getSummitStatus() == 1 ? t.getSummitTip() : 0,
                       t.getLfsStatus(),
                       t.getQualifyingTip()};
  return static_cast<int>(std::ranges::count_if(modes, [](int count) { return count > 0; }));
}

}  // namespace homeTips
