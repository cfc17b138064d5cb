#pragma once
#include "Control/LayerController.h"
#include "Scenes/Common/Pops/Pop.h"

// A pop that belongs to the screen below: what it opens lies over both, and it is there again when the player comes
// back.
class ScreenPop : public Pop {
 public:
  template <class Shown>
  static Shown* show(const Ref<Shown>& pop) {
    constexpr int kOver = 200;
    Layer* screen = LayerController::getInstance()->getCurLayer();
    return screen && screen->isOnStage() ? over(screen, pop, kOver) : over(stage::running(), pop);
  }
};
