/*
 * Hosts two tabs built from the same panel class, told apart by the LegendKind each page is given,
 * and switches the background whenever the layer is entered.
 */
#include "Scenes/Draws/Snatch/ActivitySnatchLegendLayer.h"

#include "Control/BackfroundController.h"
#include "Scenes/Draws/Snatch/SnatchLegendPanel.h"
#include "Util/Helpers/LayoutHelp.h"

bool ActivitySnatchLegendLayer::init() {
  const float upper = LayoutHelp::getInstance()->getMidLayoutTop();
  add(make<Sprite>("snatch_legend_bkg.jpg"), Vec{width() / 2, upper}, -2)->setAnchor(0.5f, 1);
  // The title's centre lies 51 above the edge from which the background hangs.
  add(make<Sprite>("title_bg_1.png"), Vec{width() / 2, upper + 51}, -1);
  setTabs({{Drawn, "dbcq", pageOf<SnatchLegendPanel>(activityId_, &kSnatchLegends)},
           {Bought, "qjdb", pageOf<SnatchLegendPanel>(activityId_, &kBuyLegends)}},
          {.freshPages = true}, Drawn);
  return true;
}

void ActivitySnatchLegendLayer::onEnter() {
  constexpr int kLegends = 11;
  BackfroundController::getInstance()->switchByTag(kLegends);
  TabHost::onEnter();
}
