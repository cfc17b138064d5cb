/*
 * Keeps, for each activity type, a mark that the player has looked at it today, and derives the
 * red dot from that mark. Both reading and writing turn the type into a settings key through keyOf
 * and leave storage and expiry to dayMark, so nothing is kept in the object itself for this.
 * Clearing the object therefore leaves the marks alone, and a dot comes back by itself on the next
 * day.
 */
#include "Util/Tips/ActivityUtil.h"

#include <algorithm>

#include "Base/ClubSettingKey.h"
#include "Util/Tips/DayMark.h"
#include "engine/base/single.h"
#include "engine/base/text.h"

namespace {

// Names of the settings that store whether the player has looked at one of the first events. New events need no name.
struct Seen {
  // The activity type, which keyOf compares with the type it is asked for.
  int type;
  const char* name;
};
// The names are part of stored keys, so their spelling has to stay as it is, odd ones included:
// after a change, a mark already set today is no longer found and the dot shows again. Two types
// with the same name would share one mark. The order of the rows has no effect on the result as
// long as each type occurs once.
constexpr Seen kSeen[] = {{1, "bashen"},
                          {3, "d7"},
                          {4, "recharge"},
                          {5, "consume"},
                          {6, "exchange"},
                          {9, "career"},
                          {12, "timedsprintupgrade"},
                          {13, "cumulativelogining"},
                          {14, "discountpricelogining"},
                          {15, "worldrankingdoubleintegral"},
                          {17, "slotmachine"},
                          {18, "transfer"},
                          {21, "weekstar"},
                          {26, "riosport"},
                          {27, "riopoker"},
                          {29, "newservergift"},
                          {30, "newserverrecharge"},
                          {31, "newserverrank"},
                          {32, "newserverstar"},
                          {36, "nationalday"},
                          {38, "snatch"},
                          {39, "flip"},
                          {40, "luxurysign"},
                          {41, "redrebate"},
                          {43, "flipsport"},
                          {44, "newyearhb"},
                          {45, "newserverdiamond"},
                          {46, "surpriseconvert"},
                          {48, "active"},
                          {49, "directcost"},
                          {50, "playerCall"},
                          {51, "playerBack"},
                          {52, "facup"},
                          {54, "singleRecharge"},
                          {55, "transferrelation"},
                          {56, "treasure"},
                          {58, "everyDay_fund"},
                          {59, "monthcard"},
                          {61, "chainRecahrge"},
                          {62, "onTimeGather"},
                          {63, "anniversary"},
                          {64, "peak"},
                          {66, "recruit"},
                          {67, "festivalLogin"},
                          {69, "worthypurchase"},
                          {70, "redenvelope"},
                          {73, "valentineday"},
                          {74, "plutusCat"},
                          {79, "fourYearPuzzle"},
                          {82, "scratch"},
                          {84, "capriceCard"},
                          {85, "nationalcharge"},
                          {86, "nationalconsume"},
                          {87, "doubleEleven"},
                          {88, "fourYearGift"},
                          {89, "fourYearBingo"},
                          {90, "travelBusinessmen"},
                          {91, "asianCupBus"},
                          {92, "ssianCupForecast"},
                          {95, "necessities"},
                          {96, "flipJoy"},
                          {97, "legRedEnv"},
                          {98, "recForGift"},
                          {99, "legendMerchant"},
                          {100, "legendSlogan"},
                          {102, "luckytree"},
                          {103, "zoruv"},
                          {104, "footballTrials"},
                          {105, "jerseyupgrade"},
                          {108, "writeLegend"},
                          {111, "bashenuniverse"},
                          {201, "everyday_lottery"},
                          {204, "menShenChallenge"},
                          {205, "everyday_hitvoles"},
                          {206, "everyday_suya"},
                          {207, "everyDay_FootballTrivia"},
                          {209, "everyDay_legendgames"},
                          {210, "everyDay_resfindback"},
                          {212, "wishPackage"},
                          {213, "natianal"}};

// Builds the key under which the mark of a type is stored. Type 3 is in the table and gives "d7";
// type 7 is not and gives "activity7". Either name then goes through clubSettingKey.
std::string keyOf(int type) {
  const auto* seen = std::find_if(std::begin(kSeen), std::end(kSeen), [&](const Seen& s) { return s.type == type; });
  // Without a match the search returns the end of the table, which must not be dereferenced, so
  // this is checked before the name is read.
  return clubSettingKey(seen == std::end(kSeen) ? formatted("activity%d", type) : seen->name);
}

}  // namespace

ActivityUtil* ActivityUtil::getInstance() { return single<ActivityUtil>(); }

// Gives 1 without a mark from today and 0 with one. It does not look at activityDic, so a type
// that is not open can give 1 too; ask isOpen separately.
int ActivityUtil::getActivityStatus(int type) const { return !dayMark::isSet(keyOf(type)); }
// The flag has to differ from 0, because isSet treats a mark with flag 0 as not set.
void ActivityUtil::setSeen(int type) { dayMark::set(keyOf(type), 1); }
