/*
 * Moves the clocks of a running test: with a timer's ticks, by a jump to a given time, or by a
 * stay in the background between saveTime() and loadTime().
 */
#include "tests/driver/night.h"

#include "Util/Clock/SchedulerUtil.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/clock.h"
#include "engine/base/single.h"
#include "engine/scene/timers.h"

namespace {

struct Ticking : Object {
  void tick() { ++SchedulerUtil::getInstance()->serverTime; }
};

}  // namespace

void startClock() { timers::schedule({single<Ticking>(), &Ticking::tick}, 1); }

void leapTo(GameTest& game, const std::string& local) {
  const long long before = wallClock::seconds();
  game.setTime(local);
  // The server time moves by as many seconds as the phone's clock has just jumped.
  SchedulerUtil::getInstance()->serverTime += wallClock::seconds() - before;
  game.step(1.5f);
}

void sleepFor(GameTest& game, int minutes) {
  TipUtil::getInstance()->setLoginOk(1);  // as on the home screen
  SchedulerUtil::getInstance()->saveTime();
  wallClock::advance(60.0 * minutes);
  SchedulerUtil::getInstance()->loadTime();
  game.step(1);
}

void passMidnight(GameTest& game) {
  const std::tm now = wallClock::date(wallClock::seconds());
  // At 21:30 this is 3 * 60 - 30 + 10 = 160 minutes.
  sleepFor(game, (24 - now.tm_hour) * 60 - now.tm_min + 10);
}
