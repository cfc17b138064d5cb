#include "Scenes/Home/HomeScreen/HomeTips.h"

#include <initializer_list>

#include "Base/ConfigInfo.h"
#include "Control/DoorTips.h"
#include "Scenes/Activities/Activity/ActivityLayer.h"
#include "Scenes/Home/Daily/EveryDayLayer.h"
#include "Scenes/Matches/MatchHub/MatchModes.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"
#include "Util/Tips/TipUtil.h"

namespace homeTips {
namespace {

int level() { return user().teamInfo.getLevel(); }
// What has no panel in its hub lights no dot.
bool hasPanel(int activity) { return ActivityLayer::hasPanel(activity) || EveryDayLayer::hasPanel(activity); }
// 1 when the activity is open and was not looked at today.
int unseen(int activity) { return isOpen(activity) ? ActivityUtil::getInstance()->getActivityStatus(activity) : 0; }

struct Counter {
  int type, count;
};
// These count whether their activities are open or not.
int sumOf(std::initializer_list<Counter> counters) {
  int sum = 0;
  for (const auto& [type, count] : counters)
    if (count != 0 && hasPanel(type)) sum += count;
  return sum;
}

int daily() {
  const TipUtil& tips = *TipUtil::getInstance();
  const ActivityUtil& activities = *ActivityUtil::getInstance();
  const int found = level() >= 70 && isOpen(210) && (unseen(210) >= 1 || tips.getResFindbackStatus() >= 1);
  return found + sumOf({{201, activities.getActivityStatus(201) + tips.getQuizAwardStatus()},
                        {58, activities.getActivityStatus(58) + tips.getActivityFundStatus()},
                        {68, tips.getStartPackageStatus()},
                        {200, tips.getDailyTaskGiftCount()},
                        {202, EveryDayLayer::freeStaminaCount()},
                        {207, tips.getFootballTriviaStatus()},
                        {48, tips.getWeekTaskStatus()}});
}

// "cat" counts for activity 82: the button and the page total look at different flags there.
int activities(int cat) {
  const TipUtil& t = *TipUtil::getInstance();
  const int always =
      tipBehind("ActivityRedPackage", t.getRedPackageStatus()) + sumOf({{35, t.getLevelPackage()},
                                                                        {16, t.getJijingAwardStatus()},
                                                                        {44, t.getFestStatus()},
                                                                        {45, t.getDiamondStatus()},
                                                                        {46, t.getEqExchangeStatus()},
                                                                        {49, t.getDirectCostStatus()},
                                                                        {54, t.getSingleRechargeStatus()},
                                                                        {63, t.getAnniversaryTaskStatus()},
                                                                        {62, t.getOnTimeGatherStatus()},
                                                                        {82, t.getScratchStatus()},
                                                                        {88, t.getFourYearGiftStatus()},
                                                                        {89, t.getFourYearBingoStatus()},
                                                                        {106, t.getSpecialMaganizeStatus()},
                                                                        {214, t.getEuroTrouTip()},
                                                                        {215, t.getAmerTrouTip()}});
  if (always >= 1) return always;

  int sum = sumOf({{43, t.getActivityOlypics() == 2}});
  for (int type : {3,  12, 17, 18, 27, 29, 31, 32, 36, 38, 39, 43, 49, 50,  51,  59, 61,
                   67, 69, 70, 73, 84, 85, 86, 87, 90, 95, 97, 98, 99, 100, 105, 212})
    sum += unseen(type);
  const Counter both[] =
      {{1, t.getBootStatus()},           {4, t.getRechargeStatus()},           {5, t.getConsStatus()},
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
         t.getTeensStatus() + t.getFitnessCenterTip() + tipBehind("AdvertiseCenterLayer", t.getAdvertiseAwardStatus()) +
         tipBehind("CulturalTourismLayer", t.getCulturalTourismTip());
}

int handbook() {
  const TipUtil& t = *TipUtil::getInstance();
  return t.getGuideGloryPalaceTip() + t.getEquipAchieveAward() + t.getEquipAchieveiTip() + t.getPlayerAchieveTip();
}

}  // namespace

bool isOpen(int activity) { return ActivityUtil::getInstance()->isOpen(activity) && hasPanel(activity); }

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
  using namespace matchModes;
  const TipUtil& t = *TipUtil::getInstance();
  const struct {
    Mode mode;
    int count;
  } modes[] = {{Haomen, t.getRichStatus() == 1},
               {Legend, t.getTowerStatus() == 1},
               {EuroCup, t.getCupStatus() == 1},
               {CrossServer, t.getCrossServerStatus() == 1},
               {Tactical, t.getTacticalMatchAwardStatus() + (t.getFierceStatus() == 1)},
               {Business, t.getBusinessStatus()},
               {GloryRoad, t.getGloryStatus() == 0 ? t.getStoryStatus() + t.getGloryTip() : 0},
               {Nation, t.getNationTip()},
               {Peak, t.getPeakSweepStatus() == 1 ? 0 : t.getPeakTip()},
               {Champion, t.getChampionStatus() == 1 ? t.getChampionTip() + t.getChampionAward() : 0},
               {BestWorldCup, t.getBwcStatus() == 1 ? t.getBwcTip() + t.getBwcAward() : 0},
               {Summit, t.getSummitStatus() == 1 ? t.getSummitTip() : 0},
               {FightSpirit, t.getLfsStatus()},
               {Qualifying, t.getQualifyingTip()}};
  int sum = t.getDuikangCount() > 0;
  for (const auto& [mode, count] : modes) sum += tipBehind(entryOf(mode)->door, count) > 0;
  return sum;
}

}  // namespace homeTips
