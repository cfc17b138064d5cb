#pragma once
#include "Util/Power/ManagerUtil.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Grounds/Stadium/grounds_fixture.h"

// Fixture that walks from the home screen over the grounds into the office.
class OfficeTest : public GroundsTest {
 protected:
  void arrive(const std::string& prepare = "", Account account = Account::Manager) {
    playAs(account, prepare);
    addCoachBonus();
    openHome();
    press("StadiumSceneModify");
    visit("office");
    press("jinru");
  }
  static void addCoachBonus() {  // as the login screens do
    ManagerUtil::getInstance()->updateCoachBonus();
    user().updatePlayersZhanli();
  }
};
