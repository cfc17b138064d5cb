/*
 * Hosts the players' and the equipment's decomposition pages as tabs that can be swiped, and
 * defines a door that builds the layer from a tab number.
 */
#include "Scenes/Cards/Decompose/DecomposeLayer.h"

#include "Control/BackfroundController.h"
#include "Control/Doors.h"
#include "Scenes/Cards/Decompose/DecomposePanel.h"
#include "Scenes/Cards/Decompose/EquipDecomposePanel.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

// A door passes only the tab, so sparedId_ stays 0 here.
const Door decomposeDoor{"DecomposeLayer", [](int tab) { return Ref<Layer>(make<DecomposeLayer>(tab)); }};

}  // namespace

bool DecomposeLayer::init() {
  add(make<Sprite>("title_bg_1.png"), 320, LayoutHelp::getInstance()->getMidLayoutTop() + 51);
  setTabs({{kPlayers, "qyjy", pageOf<DecomposePanel>(sparedId_)}, {kEquipment, "zbfj", pageOf<EquipDecomposePanel>()}},
          {.swipes = true}, firstTab_);
  return true;
}

void DecomposeLayer::onEnter() {
  constexpr int kTrainingRoom = 11;
  TabHost::onEnter();
  BackfroundController::getInstance()->switchByTag(kTrainingRoom);
}
