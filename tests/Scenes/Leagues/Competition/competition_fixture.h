#pragma once
#include "Scenes/Common/Competition/FixtureList.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/Util.h"
#include "tests/Scenes/Matches/MatchHub/mode_fixture.h"

// The screens of leagues and cups.
class CompetitionTest : public ModeTest {
 protected:
  // Opens the hub at 11:05, when only the association cup has been played that day.
  void enterHub(const std::string& prepare = "", Account account = Account::Manager) {
    setTime("2026-03-04 11:05:00");
    playAs(account, prepare);
    user().setHelpStep(100);
    showHome();
    press("cup001");
  }
  void turnWheel(float rows) {
    drag("group wheel", {0, 44 * rows});
    step(1);
  }
  // Sets the game's clock to this time of day for one tick.
  void tickAt(int hour, int minute, int second) {
    long long& clock = SchedulerUtil::getInstance()->serverTime;
    TimeVo time;
    Util::getTime(clock, time);
    clock += hour * 3600 + minute * 60 + second - Util::getTimeForSec(time);
    step(1);
  }
  const std::vector<Fixture>& fixtures() { return node<FixtureList>("fixtures")->fixtures(); }
  int sentNumber(const char* command, const char* parameter) { return integer(net().last(command), parameter); }
};
