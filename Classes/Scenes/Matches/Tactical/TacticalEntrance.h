#pragma once
#include "Control/LayerController.h"
#include "Scenes/Matches/Tactical/TacticalSecondMatchLayer.h"

// The second map of the tactical campaign is a main layer of its own: it is built once, and stays as it was left.
inline void enterSecondTacticalMap() {
  constexpr int kSecondMapTab = 6;
  LayerController& controller = *LayerController::getInstance();
  if (!controller.getMainLayerByTag(kSecondMapTab))
    controller.addMainLayerWithTag(make<TacticalSecondMatchLayer>(), kSecondMapTab);
  controller.jumpToMainLayerByTag(kSecondMapTab);
}
