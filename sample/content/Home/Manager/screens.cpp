#include "Scenes/Home/Manager/HonourInfoPop.h"
#include "Scenes/Home/Manager/ModifyNamePop.h"
#include "Scenes/Home/Manager/PlayerInfoPop.h"
#include "sample/world/screen.h"

namespace {

// Stamina and energy come back while one looks.
struct Recovery : Node {
  void onEnter() override {
    Node::onEnter();
    every(1, &Recovery::tick);
  }
  void tick() {
    notifications::post("recoverytilitimer", --stamina);
    notifications::post("recoveryjinglitimer", --energy);
  }
  int stamina = 8500, energy = 6200;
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
