/*
 * Runs a clock of seconds that a timer advances by one per tick and that responses from the server
 * correct. Every change of the clock goes through catchUp(), which compares the time before with
 * the time now, so what is due happens whether the clock ticked or jumped over it. During a pause
 * saveTime() and loadTime() keep the place where the clock left off in unsyncedSince_. While that
 * is set, catchUp() is held back until forcePolling() gets a successful response. The other
 * handlers compare the time of day with fixed or loaded hours and write the result to TipUtil.
 */
#include "Util/Clock/SchedulerUtil.h"

#include <algorithm>
#include <utility>

#include "Data/Names/Codes.h"
#include "Data/Names/Features.h"
#include "Util/Clock/Moments.h"
#include "Util/Clock/TimedRequests.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/IpcUtil.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/ServerState.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/clock.h"
#include "engine/base/notifications.h"
#include "engine/base/settings.h"
#include "engine/base/single.h"
#include "engine/base/text.h"
#include "engine/scene/timers.h"

namespace {

constexpr int kDoubleEleven = 87;  // type of the activity
constexpr int kSurelyThere = 2;    // seconds to wait after midnight, since the server's time is only estimated here

TimeVo split(long long seconds) {
  TimeVo time;
  Util::getTime(seconds, time);
  return time;
}

// Adding 58 seconds makes the server's day begin early on the game clock: at 23:59:02 the sum
// reaches 24:00:00, and the next day is returned.
long long serverDayAt(long long seconds) { return wallClock::day(seconds + SchedulerUtil::kBehind - kSurelyThere); }

// Returns the seconds since midnight.
constexpr int at(int hour, int minute = 0, int second = 0) { return (hour * 60 + minute) * 60 + second; }

// Stops at 0, so a jump longer than the countdown does not leave a negative rest.
void skip(int& left, long long seconds) { left = static_cast<int>(std::max(0LL, left - seconds)); }

// Once at 0, the next tick starts again from the full time: with 300 as "full", the posted values
// go 2, 1, 0, 300, 299. If "full" is 0, the countdown rests at 0.
void countDown(int& left, int full, const char* name) {
  left = std::max(0, left ? left - 1 : full);
  notifications::post(name, left);
}

// The pointer stays null until a feature has set its request, and then nothing is sent.
void fetch(void (*request)()) {
  if (request) request();
}
void fetchConditions() { PlayerUtil::getInstance()->getAllPlayerZhuangtai(); }

// Marks the loaded state as outdated. updatePerMinute() reads the second flag and requests the
// conditions while it is 1.
void distrustState() {
  ActivityUtil::getInstance()->needRefresh = 1;
  PlayerUtil::getInstance()->setSyncZhuangtaiFlag(1);
}

}  // namespace

SchedulerUtil* SchedulerUtil::getInstance() { return single<SchedulerUtil>(); }

long long serverDay() { return serverDayAt(serverNow()); }

void SchedulerUtil::start() {
  timers::schedule({this, &SchedulerUtil::update});
  timers::schedule({this, &SchedulerUtil::updatePerSecond}, 1);
  timers::schedule({this, &SchedulerUtil::updatePerMinute}, 60);
}

void SchedulerUtil::update() { IpcUtil::getInstance()->pushAllMessages(); }

void SchedulerUtil::updatePerSecond() {
  constexpr int kPause = 10;  // seconds between two attempts, since each failure shows a message
  // The clock goes on ticking without the server, so its remainder by 10 allows one attempt in ten
  // ticks.
  if (unsyncedSince_ && serverTime % kPause == 0) forcePolling();
  handleTili();
  handleJingli();
  handleTime();
}

void SchedulerUtil::handleTili() { countDown(tiliCountdown_, user().teamInfo.getTiliTime(), "recoverytilitimer"); }
void SchedulerUtil::handleJingli() {
  countDown(jingliCountdown_, user().teamInfo.getJingliTime(), "recoveryjinglitimer");
}

void SchedulerUtil::handleTime() {
  // Before the server has sent a time there is nothing to count from, so the clock stands still.
  if (user().getServerTime() == 0) return;
  // The first tick starts from the server's time, later ones from the own clock.
  const long long before = serverTime ? serverTime : user().getServerTime();
  serverTime = before + 1;
  const TimeVo now = split(serverTime);

  // After a pause the time is only an estimate. onForcePollingCb() later catches up from the start
  // of the pause, which includes these ticks, so doing it here as well would handle them twice.
  if (!unsyncedSince_) catchUp(before);
  handleStaminaWindows(now);
  handleTopMatch(now);
  if (isOpen(Feature::Fuzion)) handleFuzionWindows(now);
  if (isOpen(Feature::Contention)) handleStadiumContention(now);
  handleDoubleEleven();

  TipUtil& tips = *TipUtil::getInstance();
  tips.handleUserTip();
  tips.handleRechargeCostTip();
  tips.handleDebrisTip();
}

// Sets the clock. If it jumps ahead, the countdowns jump with it.
void SchedulerUtil::setTime(long long now) {
  const long long before = std::exchange(serverTime, now), leapt = now - before;
  // The first setting is no jump, and a step back or of one second leaves the countdowns alone. A
  // jump from 1000 to 1090 turns a countdown of 200 into 110 and one of 60 into 0.
  if (before <= 0 || leapt <= 1) return;
  TipUtil& tips = *TipUtil::getInstance();
  for (int* left : {&tiliCountdown_, &jingliCountdown_}) skip(*left, leapt);
  for (IntDictionary* windows : {&tips.doubleElevenStartDic, &tips.doubleElevenEndDic})
    for (auto [place, left] : *windows) skip(left.value, leapt);
}

// Does everything that is due at a certain time of the day, if the clock has passed that time since "before". The clock
// may also have jumped.
void SchedulerUtil::catchUp(long long before) {
  constexpr int kLongAway = 600;
  // This is also the case when forcePolling() was answered although no pause was open, since
  // unsyncedSince_ is then 0.
  if (before <= 0) return;
  const auto reached = [&](int second) { return Util::timesReached(second, before); };
  const long long day = wallClock::day(serverTime);
  // If the clock is set back from 00:00:03 to 23:59:58, it passes midnight twice, but the stored
  // day is the same the second time. A pause over several midnights runs the handler once.
  if (reached(0) > 0 && std::exchange(handledDay_, day) != day) midnightHandler();
  if (reached(at(5)) > 0) fetchConditions();
  if (reached(at(14)) > 0 || reached(at(14, 15)) > 0 || reached(at(14, 30)) > 0 || reached(at(14, 45)) > 0)
    notifications::post("refreshScheduler");
  if (reached(at(12)) > 0 || reached(at(20)) > 0) notifications::post("ManagerRecruitLayerRefresh");
  // Taking off 31 minutes gives the day on which 0:31 was last passed. From Sunday evening to
  // Wednesday noon it was passed 3 times, and Wednesday is day 3, so Monday was among them. From
  // Monday noon it was passed 2 times, and 3 <= 2 fails.
  if (const long long days = reached(at(0, 31)); days > 0 && split(serverTime - at(0, 31)).getWeekDay() <= days)
    fetch(timedRequests.champions);  // each Monday
  const bool wasLongAway = serverTime - before >= kLongAway;
  if (wasLongAway) distrustServerState();
  // The server's day changes shortly before midnight on this clock, so screens are told at that
  // moment and not in midnightHandler().
  if (wasLongAway || serverDayAt(serverTime) > serverDayAt(before)) notifications::post("screensOutdated");
}

// Requests the free stamina and the quiz during their hours, until a response has arrived.
void SchedulerUtil::handleStaminaWindows(const TimeVo& now) {
  TipUtil& tips = *TipUtil::getInstance();
  const int hour = now.getHour();
  // The last hour counts in full, so this window ends at 17:59:59. The three stamina windows
  // follow each other without a gap, while the quiz overlaps the second and third. Outside its
  // window, each flag is put back to 0 on every tick.
  if (hour >= 12 && hour <= 17)
    tips.handleLingTili(1);
  else
    tips.setNoonLingTili(0);
  if (hour >= 20)
    tips.handleLingTili(3);
  else
    tips.setNightLingTili(0);
  if (hour == 18 || hour == 19)
    tips.handleLingTili(2);
  else
    tips.setMiddleLingTili(0);
  if (hour >= 18 && hour <= 21)
    tips.handleDati();
  else
    tips.setNightDati(0);
}

void SchedulerUtil::handleTopMatch(const TimeVo& now) {
  TipUtil& tips = *TipUtil::getInstance();
  const bool open = now.getHour() >= 12 && now.getHour() <= 20;
  // Goes on only when the state changes, so the notifications are sent once at 12:00 and once at
  // 21:00 and not each second.
  if (open == (tips.getTopMatchStatus() != 0)) return;
  if (!open) tips.setPeakTeamId(0);
  tips.setTopMatchStatus(open);
  notifications::post("topmatchstatus");
  if (open) notifications::post("HomeNotifyMatchInfo");
}

// Compares seconds of the day, with both ends of a window included. One matching window is enough.
// Without loaded windows the status stays as it was.
void SchedulerUtil::handleFuzionWindows(const TimeVo& now) {
  if (fuztionTimes.empty()) return;
  const int second = Util::getTimeForSec(now);
  bool open = false;
  for (auto [place, window] : fuztionTimes)
    open |= Util::getTimeForSec(window.start) <= second && second <= Util::getTimeForSec(window.end);
  TipUtil& tips = *TipUtil::getInstance();
  if (open == (tips.getFuztionMatchStatus() != 0)) return;
  tips.setFuztionMatchStatus(open);
  notifications::post("topmatchstatus");
}

void SchedulerUtil::handleStadiumContention(const TimeVo& now) {
  const int day = now.getWeekDay(), second = Util::getTimeForSec(now);
  const bool allDay = (day == 1 || day == 5) && second >= at(5);
  // The ends are excluded here: 15:59:59 is open and 16:00:00 is closed, until 16:29:00 opens
  // again.
  const bool inSpan = (day == 2 || day == 6) &&
                      ((second >= at(13) && second < at(16)) || (second >= at(16, 29) && second < at(19, 30)));
  const bool open = user().getGuildTypeStatus() == 1 && (allDay || inSpan);
  // The number of the day: a new opening is noticed even if the game was not running when the last one ended.
  const int status = open ? static_cast<int>(wallClock::day(serverTime)) : 0;
  TipUtil& tips = *TipUtil::getInstance();
  // The count is set only when the status changes, so a value changed during an opening is not
  // overwritten by the next tick.
  if (status == tips.getStadiumContentionStatus()) return;
  tips.setStadiumContentionCount(open);
  tips.setStadiumContentionStatus(status);
  notifications::post("topmatchstatus");
}

void SchedulerUtil::handleDoubleEleven() {
  TipUtil& tips = *TipUtil::getInstance();
  auto &starts = tips.doubleElevenStartDic, &ends = tips.doubleElevenEndDic;
  int status = 0;
  // Both dictionaries use the same keys, and a start without an end under its key is skipped.
  // While the activity is closed, the countdowns stand still.
  if (ActivityUtil::getInstance()->isOpen(kDoubleEleven) && starts.count() == ends.count())
    for (auto [place, start] : starts)
      if (Box<int>* end = ends.at(place)) {
        start.value = std::max(start.value - 1, 0);
        end->value = std::max(end->value - 1, 0);
        // An entry is open between its two countdowns: a start of 2 and an end of 5 become 1 and
        // 4, then 0 and 3, which opens it, until the end reaches 0 as well.
        if (start.value == 0 && end->value > 0) status = 1;
      }
  if (status == tips.getDoubleElevenStatus()) return;
  tips.setDoubleElevenStatus(status);
}

// Sets the red dots to what a new day brings, without waiting for the server. Then requests what only the server knows.
void SchedulerUtil::midnightHandler() {
  constexpr int kCupsLevel = 20;
  distrustState();
  TipUtil& tips = *TipUtil::getInstance();
  tips.setDazhuanpanNum(3);
  tips.setMenshenNum(1);
  tips.setSign(0);
  tips.setDailyTaskGiftCount(0);
  tips.setTeamMatchStatus(1);
  if (user().teamInfo.getLevel() >= kCupsLevel) tips.setSaishiCount(1);
  if (isOpen(Feature::WorldRank)) tips.setDuikangCount(1);
  if (isOpen(Feature::Haomen)) tips.setRichStatus(1);
  if (isOpen(Feature::Legend)) tips.setTowerStatus(1);
  if (isOpen(Feature::EuroCup)) tips.setCupStatus(1);
  tips.setSocietyMaintenance(1);
  tips.setSocietyGuildBattle(1);
  tips.setNoonLingTili(0);  // the clock may have missed the end of these hours during a night in the background
  tips.setMiddleLingTili(0);
  tips.setNightLingTili(0);
  tips.setNightDati(0);
  if (isOpen(Feature::LegendStory)) tips.setLegendPastStatus(1);
  if (user().getAllWayAlongStatus() == 1) notifications::post("updateAllWayAlongLayer");
  // Comes after all the values above, so that whoever reads them now finds those of the new day.
  dotsChanged();
  for (const char* name :
       {"updateActivitylayer", "updateStorelayer", "updateMatchlayer", "updateWorldCupInfo", "UpdateNationInfo"})
    notifications::post(name);
  // These responses arrive later and correct the state through their own callbacks.
  handleEuroCup();
  handleFuztion();
}

void SchedulerUtil::updatePerMinute() {
  TipUtil& tips = *TipUtil::getInstance();
  if (tips.getLoginOk() != 1) return;
  askTime();
  if (PlayerUtil::getInstance()->getSyncZhuangtaiFlag() == 1) fetchConditions();
  tips.checkTimeEvent();
}

void SchedulerUtil::askTime() {
  // An ordinary response would catch up only from the current estimate and miss the pause, so
  // forcePolling() alone asks while a pause is open.
  if (!unsyncedSince_) polling_.send(this, &SchedulerUtil::onPollingCb, &PollingModel::getServerTime);
}

void SchedulerUtil::onPollingCb(PollingModel& model) {
  if (model.getCode() != code::kSuccess) return;  // without a response the clock just goes on
  // Has to be read before setTime(), which overwrites it.
  const long long before = serverTime;
  setTime(user().getServerTime());
  catchUp(before);
  notifications::post("syncTime");
}

void SchedulerUtil::handleEuroCup() {
  euroCup_.send(this, &SchedulerUtil::onHandleEuroCupCb, &PollingModel::euroCupStatus);
}
void SchedulerUtil::onHandleEuroCupCb(PollingModel& model) {
  // An unchanged status needs no new dots.
  if (model.getCode() != code::kSuccess || model.getEuropeStatus() == user().getEuropeStatus()) return;
  user().setEuropeStatus(model.getEuropeStatus());
  dotsChanged();
}

void SchedulerUtil::handleFuztion() { fuzion_.send(this, &SchedulerUtil::onFuztionCb, &PollingModel::fuztionStatus); }
void SchedulerUtil::onFuztionCb(PollingModel& model) {
  // After a failure the windows loaded before remain in use.
  if (model.getCode() == code::kSuccess) fuztionTimes = model.fuztionTimes;
}

void SchedulerUtil::saveTime() {
  leftAt_ = wallClock::secondsUp();
  // A second pause before the server has answered keeps the first start. If pauses begin at 1000
  // and 1400 without a response between them, 1000 stays, and catchUp() covers both.
  if (unsyncedSince_ == 0 && user().getServerTime() != 0) unsyncedSince_ = serverTime;
}

void SchedulerUtil::loadTime() {
  if (!leftAt_ || serverTime <= 0) return;
  // Emptying leftAt_ keeps a repeated call from adding the same pause twice. With the clock at
  // 1000, and the phone's at 50 on leaving and 350 now, the result is 1300.
  setTime(serverTime + wallClock::secondsUp() - *std::exchange(leftAt_, std::nullopt));
  // Responses to open requests would contain the time before the pause.
  for (auto* pending : {&polling_, &forcePolling_}) pending->drop();
  if (unsyncedSince_) forcePolling();
}

void SchedulerUtil::forcePolling() {
  if (TipUtil::getInstance()->getLoginOk() == 1)
    forcePolling_.send(this, &SchedulerUtil::onForcePollingCb, &PollingModel::getServerTime);
}

void SchedulerUtil::onForcePollingCb(PollingModel& model) {
  // unsyncedSince_ stays set, so updatePerSecond() tries again.
  if (model.getCode() != code::kSuccess) return distrustState();
  setTime(user().getServerTime());
  // Clearing the mark while passing it on lets handleTime() catch up by itself again from the next
  // tick.
  catchUp(std::exchange(unsyncedSince_, 0));
  notifications::post("syncTime");
}

void SchedulerUtil::purgeSelf() {
  // Dropped first, so that no response for the old login changes the state cleared below.
  for (auto* pending : {&polling_, &forcePolling_, &euroCup_, &fuzion_}) pending->drop();
  tiliCountdown_ = jingliCountdown_ = 0;
  handledDay_ = unsyncedSince_ = 0;
  fuztionTimes.clear();
}
