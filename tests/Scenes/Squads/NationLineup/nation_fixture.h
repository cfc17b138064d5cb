#pragma once
#include "Base/Texts.h"
#include "Scenes/Squads/NationLineup/NationLineupLayer.h"
#include "Util/Team/NationUserData.h"
#include "tests/Scenes/Clans/Clan/clan_fixture.h"
#include "tests/Scenes/Squads/Shared/squad_fixture.h"

// The squad of the nation, reached by taps from the home screen.
class NationWalk : public SquadTest<ClanWalk> {
 protected:
  static constexpr const char* kOwn = "require('NationRecruit').own(club, 'nation')";

  // "prepare" is Lua code, in which "own" is the nation's squad.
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
  static NationUserData& nation() { return *NationUserData::getInstance(); }
  static std::string said(const char* key) { return texts::nation(key); }
};
