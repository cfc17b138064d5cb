#pragma once
#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Home/HomeScreen/GmHomeScene.h"
#include "Scenes/Squads/Lineup/NewLineupLayer.h"
#include "Scenes/Squads/Lineup/SquadPitch.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

// The lineup tab, reached from the home screen.
class LineupWalk : public GameTest {
 protected:
  void openLineup(const char* tab = nullptr) {
    showHome();
    press("lineup001");
    if (tab) press(tab);
  }
  static SquadEditor* editor() { return as<SquadEditor>(LayerController::getInstance()->getCurLayer()); }
  static LineupView& pitch() { return editor()->page<SquadPitch>(SquadEditor::kPitch)->view(); }
  static PlayerInstanceVo& at(int position) { return *clubSquad().lineup().at(position); }
  static std::string said(const char* key) { return texts::lineup(key); }
  void dragCard(int from, int to) {
    const Vec start = pitch().toWorld(pitch().placeOf(from));
    dragAt(start, pitch().toWorld(pitch().placeOf(to)) - start);
    step(0.3f);
  }
};
