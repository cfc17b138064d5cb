/*
 * Gives the lineup tests a way to open the tab and, if asked, one of its pages, and to reach the
 * club's saved players by position and the texts by key.
 */
#pragma once
#include "Base/Texts.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Home/HomeScreen/GmHomeScene.h"
#include "Scenes/Squads/Lineup/NewLineupLayer.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Squads/Shared/squad_fixture.h"

// The lineup tab, reached from the home screen.
class LineupWalk : public SquadTest<> {
 protected:
  void openLineup(const char* tab = nullptr) {
    showHome();
    press("lineup001");
    if (tab) press(tab);
  }
  static PlayerInstanceVo& at(int position) { return *clubSquad().lineup().at(position); }
  static std::string said(const char* key) { return texts::lineup(key); }
};
