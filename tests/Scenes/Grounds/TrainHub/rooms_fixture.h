#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

// Fixture that walks from the home screen over the grounds into the training hub.
class TrainingRoomTest : public HomeTest {
 protected:
  void enterHub(const std::string& prepare = "", Account account = Account::Manager) {
    playAs(account, prepare);
    openHome();
    SchedulerUtil::getInstance()->start();
    walkToHub();
  }
  void walkToHub() {
    press("StadiumSceneModify");
    auto* view = node<ScrollView>("grounds");
    for (const float percent : {0, 100}) {
      view->scrollTo(percent);
      Node* house = view->find("club");
      const float y = house->toWorld(house->size().middle()).y;
      if (y > 220 && y < stage::window().height - 150) break;
    }
    press("club");
    if (!has("trainPanel")) press("club");  // the first tap has collected the cards
  }
  long long onTheServer(const std::string& lua) { return onServer(lua).asInt64(); }
  static TeamInfoVo& team() { return user().teamInfo; }
};
