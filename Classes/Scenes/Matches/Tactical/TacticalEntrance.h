#pragma once
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pops/CommonTip.h"

// The second map of the tactical campaign is a main layer of its own: it is built once, and stays as it was left.
inline void enterSecondTacticalMap() {
  constexpr int kSecondMapTab = 6;
  LayerController& controller = *LayerController::getInstance();
  if (!controller.getMainLayerByTag(kSecondMapTab)) {
    const Ref<Layer> map = makeScreen("TacticalSecondMatchLayer");
    if (!map) return void(CommonTip::show(texts::home("not_open_yet")));
    controller.addMainLayerWithTag(map, kSecondMapTab);
  }
  controller.jumpToMainLayerByTag(kSecondMapTab);
}
