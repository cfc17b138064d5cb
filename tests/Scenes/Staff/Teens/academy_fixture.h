#pragma once
#include "Base/Texts.h"
#include "Scenes/Staff/Teens/TeensTexts.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/ui/scroll.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

// The veteran's academy, entered from the home screen. He follows the first of five players.
class AcademyTest : public HomeTest {
 protected:
  void arrive(const std::string& prepare = "") {
    playAs(Account::Veteran, "local youth = club.academy.players; " + prepare);
    openHome();
    SchedulerUtil::getInstance()->start();
    press("StadiumSceneModify");
    node<ScrollView>("grounds")->scrollToTop();
    press("teens");
  }
  float pace() const override { return 0.6f; }
  void leave() {
    back();
    step(0.6f);
  }
  bool showsTip(const char* key) { return shows(texts::teens(key)); }
};
