#pragma once
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/ui/scroll.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

// Fixture that walks from the home screen to the buildings of the grounds.
class GroundsTest : public HomeTest {
 protected:
  void arrive(const std::string& prepare = "", Account account = Account::Manager) {
    playAs(account, prepare);
    openHome();
    SchedulerUtil::getInstance()->start();
    press("StadiumSceneModify");
  }
  // Brings a building to the middle of the window, and taps it.
  void visit(const std::string& building, Here here = Here::current()) {
    auto* view = node<ScrollView>("grounds", 1, here);
    for (const float percent : {0, 100}) {
      view->scrollTo(percent);
      Node* house = view->find(building);
      const float y = house->toWorld(house->size().middle()).y;
      if (y > 220 && y < stage::window().height - 150) break;
    }
    press(building, here);
  }
  static TeamInfoVo& team() { return user().teamInfo; }
};
