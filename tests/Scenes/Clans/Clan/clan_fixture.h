/*
 * Takes a test from a prepared account to the home screen and on into the clan, and tells which
 * screen is on top. The preparation script is handed over at login, before the home screen is
 * shown, so the client starts from the changed state.
 */
#pragma once
#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Home/HomeScreen/GmHomeScene.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

// The clan, reached by taps from the home screen. The veteran leads one.
class ClanWalk : public GameTest {
 protected:
  static constexpr const char* kWithoutClan = "club.clan = {}";

  float pace() const override { return 0.3f; }
  void goHome(const std::string& prepare, int lesson = 100) {
    playAs(Account::Veteran, prepare);
    user().setHelpStep(lesson);
    showHome();
  }
  void walkIn(const std::string& prepare = "") {
    goHome(prepare);
    press("audit_stadium001");
  }
  template <class Screen>
  static bool isOnTop() {
    // A failed cast gives false, so asking for the plain Layer tells whether a sub-layer is open
    // at all.
    return as<Screen>(LayerController::getInstance()->getCurSubLayer());
  }
  bool says(const char* key) { return shows(texts::clanNew(key)); }
};
