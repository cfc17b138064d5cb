#pragma once
#include "Control/LayerController.h"
#include "Scenes/Common/Pops/Pop.h"

// A pop that is part of the current screen. A screen that it opens covers both, and the pop is still open when the
// player comes back.
//   ScreenPop::show(make<SignInPop>());
class ScreenPop : public Pop {
 public:
  template <class Shown>
  static Shown* show(const Ref<Shown>& pop) {
    constexpr int kOver = 200;
    Layer* screen = LayerController::getInstance()->getCurLayer();
    return screen && screen->isOnStage() ? over(screen, pop, kOver) : over(stage::running(), pop);
  }
};
