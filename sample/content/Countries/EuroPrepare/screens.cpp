/*
 * Lists named screens for the euro preparation, one for each pair of page set and tab. A subclass
 * of the layer takes both as template arguments and turns to the tab a moment after it has
 * started.
 */
#include "Scenes/Countries/EuroPrepare/CsPrepareLayer.h"
#include "sample/world/screen.h"

namespace {

// The first page loads the lineup. Then another tab is chosen.
template <int Set, int Tag = 0>
struct PrepareAt : CsPrepareLayer {
  PrepareAt() : CsPrepareLayer(Set) {}
  bool init() override {
    // With the default Tag of 0 nothing is scheduled and the first page stays. Otherwise the turn
    // waits 0.2 seconds, which leaves the first page time to load.
    if (Tag) scheduleOnce(&PrepareAt::turn, 0.2f);
    return CsPrepareLayer::init();
  }
  void turn() { jumpToTag(Tag); }
};

// Gives the table a function without parameters for each pair.
template <int Set, int Tag = 0>
Ref<Layer> prepareAt() {
  return make<PrepareAt<Set, Tag>>();
}

using P = CsPrepareLayer;
const Screen prepareScreens[] = {
    {"euro preparation", &prepareAt<P::kCoach>},
    {"euro preparation list", &prepareAt<P::kCoach, P::kCoachList>},
    {"euro preparation tactics", &prepareAt<P::kCoach, P::kCoachTactics>},
    {"euro preparation recruiting", &prepareAt<P::kCoach, P::kCoachRecruit>},
    {"euro preparation chat", &prepareAt<P::kCoach, P::kChat>},
    {"euro preparation in the finals", &prepareAt<P::kCoachInFinals>},
    {"euro preparation of a member", &prepareAt<P::kMember>, sample::Account::Manager},
    {"euro preparation of a member recruiting", &prepareAt<P::kMember, P::kMemberRecruit>, sample::Account::Manager},
    {"euro preparation of a member in the finals", &prepareAt<P::kMemberInFinals>, sample::Account::Manager}};

}  // namespace
