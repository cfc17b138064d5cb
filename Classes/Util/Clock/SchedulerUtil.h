#pragma once
#include <optional>

#include "Data/Competitions/FuzionWindow.h"
#include "Net/Pending.h"
#include "Util/Clock/PollingModel.h"

// The game clock. It follows the server's time, and starts what happens at set times of the day.
class SchedulerUtil : public Object {
 public:
  static constexpr int kBehind = 60;  // seconds by which the game clock is behind the server's
  static SchedulerUtil* getInstance();

  long long serverTime = 0;               // seconds since 1970; 0 until the first login
  Dictionary<FuzionWindow> fuztionTimes;  // keys: 0, 1, 2 ...

  void start();  // starts the three timers
  void update();
  void updatePerSecond();
  void updatePerMinute();

  // Called when the game goes to the background, and when it returns. The phone's own clock then tells how long the
  // pause was. What should have happened during the pause is done as soon as the server has sent its time, since the
  // network works then.
  void saveTime();
  void loadTime();
  void forcePolling();
  void askTime();  // requests the server's time, as happens each minute; "syncTime" is posted after the response
  // Set the seconds until the stamina or the energy is full.
  void fillTiliIn(int seconds) { tiliCountdown_ = seconds; }
  void fillJingliIn(int seconds) { jingliCountdown_ = seconds; }
  void purgeSelf();  // on logout: cancels requests and countdowns

  // Returns whether a rule for play time stops the player now. ConfigInfo then holds the kind of the pop: 1 for guests,
  // 2 for a missing real name, 3 for a minor's daily limit, 4 for a minor's hours.
  bool checkRealNameStatus();

 private:
  void handleTili();
  void handleJingli();
  void handleTime();
  void setTime(long long now);
  void catchUp(long long before);
  void midnightHandler();
  void handleStaminaWindows(const TimeVo& now);
  void handleTopMatch(const TimeVo& now);
  void handleFuzionWindows(const TimeVo& now);
  void handleStadiumContention(const TimeVo& now);
  void handleDoubleEleven();
  void handleEuroCup();
  void handleFuztion();
  void onPollingCb(PollingModel& model);
  void onForcePollingCb(PollingModel& model);
  void onHandleEuroCupCb(PollingModel& model);
  void onFuztionCb(PollingModel& model);

  int tiliCountdown_ = 0, jingliCountdown_ = 0;
  long long handledDay_ = 0;  // last day whose midnight was handled, since the clock may be set back over midnight
  // Time at which a pause began, kept until the server has sent its time again; 0: no pause.
  long long unsyncedSince_ = 0;
  std::optional<long long> leftAt_;  // when the game went to the background, by the phone's own clock
  Pending<PollingModel> polling_, forcePolling_, euroCup_, fuzion_;
};

inline long long serverNow() { return SchedulerUtil::getInstance()->serverTime; }

// Returns the number of the server's current day, by which it counts free attempts. It begins before the game clock
// reaches midnight.
long long serverDay();
