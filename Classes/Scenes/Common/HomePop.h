#pragma once
#include "Control/LayerController.h"
#include "Scenes/Common/Pop.h"

// A pop that belongs to the home screen: what it opens lies over both, and it is there again when the player comes
// back.
class HomePop : public Pop {
 public:
  static HomePop* show(const Ref<HomePop>& pop) {
    constexpr int kHome = 1, kOver = 200;
    Layer* home = LayerController::getInstance()->getMainLayerByTag(kHome);
    return home && home->isOnStage() ? over(home, pop, kOver) : over(stage::running(), pop);
  }
};
