#pragma once
#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Squads/NationLineup/NationLineupLayer.h"
#include "Util/Team/NationUserData.h"
#include "tests/Scenes/Clans/Clan/clan_fixture.h"

// The squad of the nation, reached by taps from the home screen.
class NationWalk : public ClanWalk {
 protected:
  static constexpr const char* kOwn = "require('NationRecruit').own(club, 'nation')";

  // "prepare": Lua; "own" is the nation's squad.
  void enter(const std::string& prepare = "") {
    goHome(formatted("club.month = {mode = 'nation', stage = 3} local own = %s ", kOwn) + prepare);
    openNation();
  }
  void openNation() {
    press("match001");
    scrollTo("nation001", "modes");
    press("nation001");
    press("gjzr");
    step(0.3f);
  }
  static NationLineupLayer* editor() { return as<NationLineupLayer>(LayerController::getInstance()->getCurSubLayer()); }
  static LineupView& pitch() { return editor()->page<SquadPitch>(NationLineupLayer::kPitch)->view(); }
  static NationUserData& nation() { return *NationUserData::getInstance(); }
  void dragCard(int from, int to) {
    const Vec start = pitch().toWorld(pitch().placeOf(from));
    dragAt(start, pitch().toWorld(pitch().placeOf(to)) - start);
    step(0.3f);
  }
  void pressIn(const std::string& holder, const char* button, Here here = Here::current()) {
    press(node(holder, 1, here)->find(button), here);
  }
  static std::string said(const char* key) { return texts::nation(key); }
};
