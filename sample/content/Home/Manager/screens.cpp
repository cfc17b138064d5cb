/*
 * Shows the manager's pop with running countdowns, and the pops for titles and renaming. Recovery
 * is a child of the first pop, so it enters and leaves the scene together with it.
 */
#include "Scenes/Home/Manager/HonourInfoPop.h"
#include "Scenes/Home/Manager/ModifyNamePop.h"
#include "Scenes/Home/Manager/PlayerInfoPop.h"
#include "Util/Clock/SecondsLeft.h"
#include "sample/world/screen.h"

namespace {

// Lets the countdowns for stamina and energy run while the pop is open.
struct Recovery : Node {
  void onEnter() override {
    Node::onEnter();
    scheduleUntilExit(1, &Recovery::tick);
  }
  void tick() {
    // Asks for an int and stops at 0, so the pop does not receive a negative time once the
    // countdown has run out.
    notifications::post("recoverytilitimer", std::max<int>(stamina, 0));
    notifications::post("recoveryjinglitimer", std::max<int>(energy, 0));
  }
  // About 2 hours 21 minutes and 1 hour 43 minutes.
  SecondsLeft stamina = 8500, energy = 6200;
};
Ref<PlayerInfoPop> manager() {
  auto pop = make<PlayerInfoPop>();
  pop->add(make<Recovery>());
  return pop;
}
Ref<HonourInfoPop> titles() { return make<HonourInfoPop>(); }
Ref<ModifyNamePop> rename() { return make<ModifyNamePop>(Call<>()); }

const Screen screens[] = {{"manager", &manager}, {"honour titles", &titles}, {"rename", &rename}};

}  // namespace
