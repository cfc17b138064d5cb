/*
 * Describes the panels of the daily hub in one table, which the hub itself, its door and icons()
 * share. An entry ties a tag to a panel's name and can carry conditions, a check for its mark and
 * an action for the visit. The checks read the counts in TipUtil, which other screens change as
 * awards are claimed.
 */
#include "Scenes/Home/Daily/EveryDayLayer.h"

#include "Base/ConfigInfo.h"
#include "Control/Hubs.h"
#include "Data/Records/TimeVo.h"
#include "Scenes/Activities/Activity/HubRows.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/Util.h"
#include "Util/Tips/ActivityUtil.h"

namespace {

using namespace hubRows;

constexpr int kDailyFund = 58, kNoIcon = 0;

bool hasFreeStamina() { return EveryDayLayer::freeStaminaCount() >= 1; }
bool hasFundAward() { return TipUtil::getInstance()->getActivityFundStatus() == 1; }

// While the fund has an award to claim, a look at it does not count as today's visit.
void markFund() {
  // The visit counts if there is no award, or if the activity's status is not set. With an award
  // waiting and the status set, nothing is marked.
  if (!hasFundAward() || !ActivityUtil::getInstance()->getActivityStatus(kDailyFund))
    ActivityUtil::getInstance()->setSeen(kDailyFund);
}

// The number is a template argument, so that each game gets a plain function that fits into the
// constexpr table.
template <int type>
void markGame() {
  ActivityUtil::getInstance()->setSeen(type);
}

bool isOwnChannel() {
  const int channel = ConfigInfo::getInstance()->getChannelId();
  return channel == 0 || channel == 101;
}

// The names must be the same as those the panels' doors are registered with, such as
// "ActivityLingtiliLayer". The tags must stay unique, as a panel is opened by its tag. The last
// two entries have kNoIcon where the fund has its activity number, so markGame() brings the number
// itself.
constexpr HubEntry kDailyPanels[] = {
    panel(1000, 200, "meiri001", "DailyTaskLayer", Plain, counted<&TipFlags::getDailyTaskGiftCount>)
        .fixedIf(isOutOfReview)
        .onlyIf(isOutOfReview),
    panel(1001, 48, "active", "ActivityActiveLayer", Plain, counted<&TipFlags::getWeekTaskStatus>),
    panel(1002, 210, "resfindback", "ResFindBackLayer", New, counted<&TipFlags::getResFindbackStatus>).fromLevel(70),
    panel(1003, 201, "lottery001", "ActivityLotteryLayer", New, counted<&TipFlags::getQuizAwardStatus>),
    panel(1004, 202, "lingtili001", "ActivityLingtiliLayer", Plain, hasFreeStamina).fixedIf(always),
    panel(1005, kDailyFund, "fed001", "ActivityFundEveryDayLayer", NewUntilDone, hasFundAward).then(markFund),
    panel(1006, 68, "opGift", "ActivityOpeningGiftLayer", Plain, counted<&TipFlags::getStartPackageStatus>),
    panel(1007, 203, "zanzhu001", "ActivityZanzhushangLayer", Plain).fixedIf(always),
    panel(1008, 204, "MenShen_Btn", "ActivityShootingGameTwo", Marked).fixedIf(always),
    panel(1009, 209, "legendgame", "ActivityLegendGameLayer", Marked),
    panel(1010, 207, "ft_icon", "ActivityNewFootballTrivia", Marked, counted<&TipFlags::getFootballTriviaStatus>),
    panel(1011, 208, "weixin_icon", "ActivityWeiXinLayer", Plain).fixedIf(isOwnChannel),
    panel(EveryDayLayer::kVoles, kNoIcon, "", "ActivityHitVolesLayer", Plain).then(markGame<205>),
    panel(EveryDayLayer::kTiles, kNoIcon, "", "ActivitySuyaLayer", Plain).then(markGame<206>)};

const HubDoor everyDayDoor{"EveryDayLayer", "EveryDayLayer", kDailyPanels,
                           [](int tag) { return make<EveryDayLayer>(tag); }};

}  // namespace

EveryDayLayer::EveryDayLayer(int tag) : ActivityHub(kDailyPanels, "EveryDayLayer", tag) {}

std::span<const HubEntry> EveryDayLayer::icons() { return kDailyPanels; }

// This also writes: a call at 11:59 sets the stored count to 0, while from 12:00 on the stored
// count is returned as it is. The check for the mark in the table goes through here and so resets
// it too.
int EveryDayLayer::freeStaminaCount() {
  constexpr int kNoon = 12;
  TimeVo now;
  // The hour comes from the server's time, so the clock of the device does not matter.
  Util::getTime(SchedulerUtil::getInstance()->serverTime, now);
  if (now.getHour() < kNoon) TipUtil::getInstance()->setLingTiliCount(0);
  return TipUtil::getInstance()->getLingTiliCount();
}
