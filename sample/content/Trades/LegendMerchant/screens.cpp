/*
 * Lists the legend merchant and its trade pop, which opens with a made-up offer instead of one
 * from the merchant's layer.
 */
#include "Control/Doors.h"
#include "Data/Names/Goods.h"
#include "Scenes/Trades/LegendMerchant/LegendMerchantTradePop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

void openTrade() {
  const auto place = make<LRGoodsVo>();
  place->setDesc("装备精华");
  place->setPropType(goods::kItem);
  place->prop = sampleItem(717, 12);
  // Repeats the 12 of the item above, and stays below the limit of 20.
  place->setNum(12);
  place->setLimitNum(20);
  place->setScore(5);
  place->setDiamond(8);
  Pop::show<LegendMerchantTradePop>(place);
}

const Screen merchantScreens[] = {
    {"legend merchant", +[] { return makeScreen("LegendMerchantLayer", 5299); }},
    {"legend merchant trade", &over<openTrade>},
};

}  // namespace
