/*
 * Registers the goalkeeper screen and its result pop twice, once with a single item and once with
 * ten.
 */
#include "Control/Hubs.h"
#include "Scenes/Games/Shooting/ActivityShootingPop.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

Ref<ActivityShootingPop> oneShot() { return make<ActivityShootingPop>(Call<int>(), sampleItems(1), 80, 3, true); }
Ref<ActivityShootingPop> tenShots() {
  GoodsList goods = sampleItems(7);
  // Appends the first three goods again, so 7 + 3 makes ten entries with three repeated. The list
  // must hold at least three goods before this loop.
  for (int i = 0; i < 3; ++i) goods.push_back(goods[static_cast<size_t>(i)]);
  return make<ActivityShootingPop>(Call<int>(), goods, 20000, 1, false);
}

const Screen shootingScreens[] = {{"goalkeeper", +[] { return makeInHub("ActivityShootingGameTwo"); }},
                                  {"goalkeeper one shot", &oneShot},
                                  {"goalkeeper ten shots", &tenShots}};

}  // namespace
