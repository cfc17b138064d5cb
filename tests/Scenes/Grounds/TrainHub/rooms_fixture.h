#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

// From the home screen over the grounds into the training hub.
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
  // A widget of a row or an item.
  template <class T = Widget>
  T* part(const std::string& holder, const char* name, Here here = Here::current()) {
    Widget* found = node<Widget>(holder, 1, here);
    return found ? found->get<T>(name) : nullptr;
  }
  long long onTheServer(const std::string& lua) { return onServer(lua).asInt64(); }
  static TeamInfoVo& team() { return user().teamInfo; }
};
