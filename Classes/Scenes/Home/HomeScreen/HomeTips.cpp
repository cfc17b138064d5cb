/*
 * Condenses the values that TipUtil, ConfigInfo and the event lists report into numbers for the
 * home screen's red dots. The functions for a button and for a page are built on the same helpers,
 * so a page's number is the sum of its buttons' numbers. Nothing is stored here, so a caller has
 * to ask again after a value has changed. The number for the matches' tab is made differently: it
 * counts modes instead of adding up their values.
 */
#include "Scenes/Home/HomeScreen/HomeTips.h"

#include <algorithm>

#include "Base/ConfigInfo.h"
#include "Data/Names/Features.h"
#include "Scenes/Activities/Activity/ActivityLayer.h"
#include "Scenes/Home/Daily/EveryDayLayer.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"
#include "Util/Tips/TipUtil.h"

namespace homeTips {
namespace {

int level() { return user().teamInfo.getLevel(); }
bool isOpen(int activity) { return ActivityUtil::getInstance()->isOpen(activity); }
// Returns 1 if the activity is open and the player has not looked at it today.
int unseen(int activity) { return isOpen(activity) ? ActivityUtil::getInstance()->getActivityStatus(activity) : 0; }

// Returns how many events of a hub have a red dot there. Some types are left out, since the home screen has its own
// rules for them.
int dotsOf(std::span<const HubEntry> icons) {
  constexpr int kOwnRule[] = {41, 74, 79};
  return static_cast<int>(std::ranges::count_if(icons, [&](const HubEntry& icon) {
    // An entry with a fixed condition counts whenever that condition holds, even if its activity
    // is closed, the level is too low or its type is in kOwnRule. The condition may be unset, so
    // it is tested before it is called.
    const bool listed = isOpen(icon.type) && level() >= icon.level && !std::ranges::count(kOwnRule, icon.type);
    return (listed || (icon.fixed && icon.fixed())) && icon.hasDot();
  }));
}

int daily() { return dotsOf(EveryDayLayer::icons()); }

int activities() {
  // unseen() works as a switch here: 0 drops the value it is multiplied by, 1 lets it through.
  // Types 74 and 79 are added by hand because dotsOf() skips them as listed events.
  return dotsOf(ActivityLayer::icons()) + unseen(74) * TipUtil::getInstance()->getPlutusCatStatus() +
         (level() >= 25 ? unseen(79) : 0);
}

int grounds() {
  constexpr int kClassLevel = 45;
  const TipUtil& t = *TipUtil::getInstance();
  const int classAward = level() >= kClassLevel ? t.getFootBallClassAward() : 0;
  return t.getStadiumStatus() + t.getCoachJinjieStatus() + t.getCoachAwakeStatus() + t.getInfiPlayerCuer() +
         t.getTeensStatus() + t.getPlayerAppoint() + t.getFitnessCenterTip() + t.getAdvertiseAwardStatus() +
         t.getCulturalTourismTip() + classAward;
}

int handbook() {
  const TipUtil& t = *TipUtil::getInstance();
  // The two palace tips count only while the feature is open; the equipment values below count
  // regardless of it.
  const int palace = isOpen(Feature::Palace) ? t.getGuideGloryPalaceTip() + t.getPlayerAchieveTip() : 0;
  return palace + t.getEquipAchieveAward() + t.getEquipAchieveiTip();
}

}  // namespace

int ofButton(int page, int button) {
  const TipUtil& t = *TipUtil::getInstance();
  // Six numbers per page: page 1, button 2 gives 6 * 1 + 2 = 8. A button above 5 would run into
  // the numbers of the next page.
  switch (6 * page + button) {
    case 0:
      return t.getNewDebrisStatus();
    case 1:
      return t.getSuperDevelopTip();
    case 2:
      return t.getSocietyTip();
    case 3:
      return grounds();
    case 4:
      return daily();
    case 5:
      return activities();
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
  // Must stay the sum of cases 8 to 10 in ofButton(), and the line below the sum of cases 0 to 5.
  // Otherwise a page could show a dot that none of its buttons explains.
  if (page == 1) return handbook() + ConfigInfo::getInstance()->getRealNameAward() + (t.getAchievementStatus() == 2);
  return activities() + daily() + t.getSocietyTip() + t.getSuperDevelopTip() + grounds() + t.getNewDebrisStatus();
}

int ofMatches() {
  const TipUtil& t = *TipUtil::getInstance();
  // One element per mode, so that a mode adds at most 1, however large its value: 3, 0 and 1 give
  // 2. Values joined by a plus share one element and count once. Where a status is compared first,
  // the mode's tips are replaced by 0 if the status does not fit.
  const int modes[] = {t.getDuikangCount(),
                       t.getRichStatus() == 1,
                       t.getTowerStatus() == 1,
                       t.getCupStatus() == 1,
                       t.getCrossServerStatus() == 1,
                       t.getTacticalMatchAwardStatus() + (t.getFierceStatus() == 1),
                       t.getBusinessStatus(),
                       t.getGloryStatus() == 0 ? t.getStoryStatus() + t.getGloryTip() : 0,
                       t.getGreenTrainOpen() == 1 ? t.getGreenTrainStatus() : 0,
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
