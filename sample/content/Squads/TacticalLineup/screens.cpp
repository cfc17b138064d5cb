/*
 * Registers five campaign screens. Two of them open the lineup and turn to another tab a moment
 * later, and the player types are looked up before their pop-up is made.
 */
#include "Data/Competitions/TactialAdvanceData.h"
#include "Scenes/Squads/TacticalLineup/TacticalLineupLayer.h"
#include "Scenes/Squads/TacticalLineup/TacticalRescruitLayer.h"
#include "Scenes/Squads/TacticalLineup/TacticalSelectPlayerTypePop.h"
#include "sample/world/screen.h"

namespace {

// The pitch loads the lineup. Then another tab is chosen.
template <int Tag>
struct TacticalLineupAt : TacticalLineupLayer {
  bool init() override {
    // Set before the base init(), the timer still fires only 0.2 seconds later, when the layer is
    // built.
    scheduleOnce(&TacticalLineupAt::turn, 0.2f);
    return TacticalLineupLayer::init();
  }
  void turn() { jumpToTag(Tag); }
};

Ref<Layer> typesOfAForward() {
  Dictionary<ReformItemVo> types;
  // Fills the empty dictionary through the reference, so it must run before the pop-up takes
  // types.
  TactialAdvanceData::getInstance()->getReformItemName("1,2,3", types);
  return make<TacticalSelectPlayerTypePop>(types, 2, Call<int>());
}

const Screen tacticalLineupScreens[] = {
    {"campaign recruits", +[] { return make<TacticalRescruitLayer>(); }},
    {"campaign player types", &typesOfAForward},
    {"campaign lineup", +[] { return make<TacticalLineupLayer>(); }},
    {"campaign lineup list", +[] { return make<TacticalLineupAt<SquadEditor::kList>>(); }},
    {"campaign lineup buffs", +[] { return make<TacticalLineupAt<SquadEditor::kTactics>>(); }}};

}  // namespace
