#pragma once
#include "engine/ui/widgets.h"
#include "host/common/desktophost.h"
#include "tests/driver/game_test.h"

// From a new installation on, with an app around the game whose store logs in at once.
class Road : public GameTest {
 protected:
  void toLogin() {
    launch();
    before_ = net().count("1001");
    waitFor("enter001_1t");
  }
  void enter() {
    if (node<CheckBox>("box") && !node<CheckBox>("box")->isSelected()) tap("box");
    tap("enter001_1t");
  }
  void expectHome(Here here = Here::current()) { waitFor("more", 20, here); }

  int logins() { return net().count("1001") - before_; }  // since then
  int before_ = 0;

  struct App : DesktopHost {
    int network = 2;  // 1: mobile data that costs
    bool call(const std::string& method, std::span<const Value> arguments, Value& result) override {
      if (method != "getNetWorkStatus") return DesktopHost::call(method, arguments, result);
      result = network;
      return true;
    }
  };
  App app_;
};
