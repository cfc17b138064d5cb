#pragma once
#include <optional>

#include "Data/Competitions/FuzionWindow.h"
#include "Net/Pending.h"
#include "Util/Clock/PollingModel.h"

// The game clock: the server's time, one second after the other, and what happens at set times of the day.
class SchedulerUtil : public Object {
 public:
  static constexpr int kBehind = 60;  // seconds that it keeps behind the server's
  static SchedulerUtil* getInstance();

  long long serverTime = 0;               // seconds since 1970; 0 until the login
  Dictionary<FuzionWindow> fuztionTimes;  // 0, 1, 2 ...

  void start();  // the three timers
  void update();
  void updatePerSecond();
  void updatePerMinute();

  // To the background and back. The phone's own clock tells how long it was, until the server tells the time: only
  // then is there a network to ask about what has begun meanwhile.
  void saveTime();
  void loadTime();
  void forcePolling();
  void askTime();  // as each minute; "syncTime" follows
  // The stamina or the energy is full in so many seconds.
  void fillTiliIn(int seconds) { tiliCountdown_ = seconds; }
  void fillJingliIn(int seconds) { jingliCountdown_ = seconds; }
  void purgeSelf();  // logout: what was asked or counted down is not wanted any more

  // Whether a play-time rule stops the player now; the kind of pop is then in ConfigInfo: 1 guests, 2 real name is
  // missing, 3 a minor's daily limit, 4 a minor's hours.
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
  long long toldDay_ = 0;        // the clock may be put back over midnight
  long long unsyncedSince_ = 0;  // since then nothing was told of what has begun: the server has not told the time yet
  std::optional<long long> leftAt_;  // to the background, by the phone's own clock
  Pending<PollingModel> polling_, forcePolling_, euroCup_, fuzion_;
};

inline long long serverNow() { return SchedulerUtil::getInstance()->serverTime; }

// The number of the server's own day, by which it counts what is free. It begins before the game's clock says so.
long long serverDay();
