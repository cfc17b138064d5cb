/*
 * Takes a test club from the home screen through the grounds to the office, where derived tests
 * begin. arrive() has to run first, because go() and tapIn() act on the screen that is showing.
 * Both let half a second pass after the tap, so that the next screen can open.
 */
#pragma once
#include "Util/Power/ManagerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/ui/scroll.h"
#include "tests/Scenes/Home/home_fixture.h"

// From the home screen over the grounds into the office.
class OfficeTest : public HomeTest {
 protected:
  void arrive(const std::string& prepare = "", Account account = Account::Manager) {
    playAs(account, prepare);
    addCoachBonus();
    openHome();
    go("StadiumSceneModify");
    node<ScrollView>("grounds")->scrollToEnd();
    go("office");
    go("jinru");
  }
  static void addCoachBonus() {  // as the login screens do
    ManagerUtil::getInstance()->updateCoachBonus();
    user().updatePlayersZhanli();
  }
  void go(const std::string& what, Here here = Here::current()) {
    tap(what, 1, here);
    step(0.5f);
  }
  // Without the holder nothing is tapped, yet the time still passes.
  void tapIn(const std::string& holder, const std::string& part, Here here = Here::current()) {
    if (Node* within = node(holder, 1, here)) tap(within->find(part), here);
    step(0.5f);
  }
  static TeamInfoVo& team() { return user().teamInfo; }
};
