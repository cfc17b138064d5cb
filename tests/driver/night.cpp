#include "tests/driver/night.h"

#include "Util/Clock/SchedulerUtil.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/clock.h"

void sleepFor(GameTest& game, int minutes) {
  TipUtil::getInstance()->setLoginOk(1);  // as on the home screen
  SchedulerUtil::getInstance()->saveTime();
  wallClock::advance(60.0 * minutes);
  SchedulerUtil::getInstance()->loadTime();
  game.step(1);
}

void passMidnight(GameTest& game) {
  const std::tm now = wallClock::date(wallClock::seconds());
  sleepFor(game, (24 - now.tm_hour) * 60 - now.tm_min + 10);
}
