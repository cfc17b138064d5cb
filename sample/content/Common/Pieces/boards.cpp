// The lists and pops that rankings and activities share.
#include "Scenes/Common/Boards/PrizeList.h"
#include "Scenes/Common/Events/ActivityPop.h"
#include "Scenes/Common/Goods/ItemPopNode.h"
#include "engine/base/text.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

GoodsList prizesFor(int kinds) {
  static constexpr int kItems[] = {714, 713, 701, 706, 717, 732, 742};
  GoodsList prizes;
  for (int i = 0; i < kinds; ++i) {
    prizes.push_back(make<GoodsExVo>());
    prizes.back()->setGoodsType(3);
    prizes.back()->setGoodsId(kItems[i]);
    prizes.back()->setGoodsNum(10 * kinds);
  }
  return prizes;
}

const Screen prizeBands{"prize list", +[] {
                          auto screen = make<WidgetLayer>();
                          screen->add(make<Sprite>("bkg000.jpg"), screen->size().middle());
                          std::vector<PrizeBand> bands;
                          for (int place = 1; place <= 3; ++place)
                            bands.push_back({.title = format("第%d名", place),
                                             .picture = format("ph_rank%d.png", place),
                                             .goods = prizesFor(7 - place)});
                          for (int from = 4; from < 70; from += 10)
                            bands.push_back({.from = from, .to = from + 9, .goods = prizesFor(3)});
                          screen->add(make<PrizeList>(screen->size()))->show(bands);
                          return screen;
                        }};

void openPrizePreview() { ItemPopNode::show("通关后可以获得", prizesFor(6)); }
void openRulePicture() { ActivityPop::show(116); }
const Screen prizePreview{"prize preview", &over<openPrizePreview>};
const Screen rulePicture{"rule picture", &over<openRulePicture>};

}  // namespace
