/*
 * Lists the wish packages and their choice pop, once with two slots and once with five.
 */
#include "Control/Doors.h"
#include "Scenes/Trades/WishPackage/WishPackageChoosePop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

void openWishes(int slots, const char* chosen) {
  const auto gear = make<WishPackageItemVo>();
  gear->setSlot(slots);
  gear->setDiamond(300);
  gear->setIdStr(chosen);
  int id = 0;
  // The seven goods get the ids 1 to 7, which cover the 2, 3 and 5 of openFiveWishes(). The cast
  // is needed because propList holds GoodsExVo; the new Ref shares the object.
  for (const Ref<GoodsVo>& goods : sampleItems(7)) gear->propList.set(++id, Ref(as<GoodsExVo>(goods.get())));
  WishPackageChoosePop::show(gear, {}, nullptr);
}
void openTwoWishes() { openWishes(2, ""); }
void openFiveWishes() { openWishes(5, "2-3-5"); }

const Screen wishScreens[] = {{"wish packages", +[] { return makeScreen("WishPackageLayer", 5412); }},
                              {"wish choice", &over<openTwoWishes>},
                              {"wish choice of many", &over<openFiveWishes>}};

}  // namespace
