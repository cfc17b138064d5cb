/*
 * Lists the flash sale and its two pops. The sale comes from makeScreen(); the pops are opened by
 * functions that return nothing, which over<> takes as template arguments.
 */
#include "Control/Doors.h"
#include "Scenes/Trades/FlashSale/FlashSalePops.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/content/Common/Pieces/sampleclubs.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

void openSaleQuestion() {
  const Ref<GoodsExVo> goods = sampleItem(717, 100);
  goods->setPrice(300);
  goods->setName("装备精华 ×100");
  DoubleElevelBuyPop::show("购买商品", goods, {});
}

void openSaleRanking() {
  Dictionary<DoubleElevenShouSuVo> buyers;
  // Keys start at 0 but ranks at 1: the first buyer has rank 1 and time 20:00:00, the sixth rank 6
  // and 20:00:05.
  for (int place = 0; place < 6; ++place) {
    const auto buyer = make<DoubleElevenShouSuVo>();
    buyer->setRank(place + 1);
    buyer->setName(sampleClub(place));
    buyer->setSid(place + 1);
    buyer->setTime(formatted("20:00:%02d", place));
    buyers.set(place, buyer);
  }
  DoubleElevenShouSuPop::show(buyers);
}

const Screen flashSaleScreens[] = {{"flash sale", +[] { return makeScreen("DoubleElevenLayer", 5687); }},
                                   {"flash sale question", &over<openSaleQuestion>},
                                   {"flash sale ranking", &over<openSaleRanking>}};

}  // namespace
