#pragma once
#include "Control/BackfroundController.h"
#include "engine/scene/layer.h"

// The hubs and their panels have no background of their own: they lie over that of the home scene.
inline Ref<Layer> overHubGround(const Ref<Layer>& screen) {
  const auto both = make<Layer>();
  BackfroundController::getInstance()->setBackgroundImage(both->add(make<Sprite>("bkg000.jpg"), both->size().middle()));
  both->add(screen);
  return both;
}
