#pragma once
#include "Control/Doors.h"
#include "Control/LayerController.h"

// The second map of the tactical campaign is a main layer of its own: it is built once, and stays as it was left.
inline void enterSecondTacticalMap() {
  constexpr int kSecondMapTab = 6;
  LayerController& controller = *LayerController::getInstance();
  if (!controller.getMainLayerByTag(kSecondMapTab))
    controller.addMainLayerWithTag(makeScreen("TacticalSecondMatchLayer"), kSecondMapTab);
  controller.jumpToMainLayerByTag(kSecondMapTab);
}
