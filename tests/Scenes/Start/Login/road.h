#pragma once
#include <unistd.h>

#include "engine/base/json.h"
#include "engine/ui/widgets.h"
#include "tests/driver/game_test.h"

// Starts a new installation, on a phone whose store logs the user in at once.
class Road : public GameTest {
 protected:
  void toLogin() {
    launch();
    before_ = net().count("1001");
    waitForLogin();
  }
  // Packages are unpacked by another thread, which takes real time, however fast the test moves the game's time.
  void waitForPackages(const std::string& what, Here here = Here::current()) {
    for (int tries = 0; tries < 10000 && !has(what); ++tries) {
      step(0.05f);
      usleep(1000);
    }
    waitFor(what, 1, here);
  }
  void waitForLogin(Here here = Here::current()) { waitForPackages("enter001_1t", here); }
  void enter() {
    if (!node<CheckBox>("box")->isSelected()) tap("box");
    tap("enter001_1t");
  }
  // Leads a new player from the login to the home screen, without the tutorial.
  void makeTeam() {
    enter();
    waitFor("club 3");
    step(2);
    tap("club 3");
    waitFor("choose club");
    step(1);
    tap("choose club");
    waitFor("team name");
    type("team name", "云顶新军");
    tap("tc_5_1t");
    waitFor("quxiao001_1t");
    tap("quxiao001_1t");
    expectHome();
  }
  void expectHome(Here here = Here::current()) { waitFor("more", 20, here); }

  // Changes some members of a service's response.
  void change(const std::string& name, const std::string& members) {
    Json::Value answer = net().answers().ask(name);
    const Json::Value changes = parseJson("{" + members + "}");
    for (const std::string& member : changes.getMemberNames()) answer["data"][member] = changes[member];
    net().answer(name, compactJson(answer));
  }
  int logins() { return net().count("1001") - before_; }  // number of logins since toLogin()
  int before_ = 0;
};
