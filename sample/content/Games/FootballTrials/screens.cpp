/*
 * Registers the trials screen and three pops of FootballPopLayer. The pops are opened by static
 * show functions, so they go through over<>, and their prizes, goods and equipment are gathered
 * first.
 */
#include "Control/Doors.h"
#include "Scenes/Common/Events/FootballPopLayer.h"
#include "Util/Team/UserData.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

void openPrizes() {
  Dictionary<FootballPrizeVo> prizes;
  for (int i = 0; i < 9; ++i) {
    auto prize = make<FootballPrizeVo>();
    // Cycles through -1, 0, 1 and 2: prize 0 gets -1, prize 3 gets 2 and prize 4 starts again at
    // -1.
    prize->setPrizeNum(i % 4 - 1);
    // Cycles through 0, 4 and 8, out of step with the prize number, so the combinations vary.
    prize->setVip(i % 3 * 4);
    // Asks for one item at even places and two at odd ones.
    const GoodsList goods = sampleItems(1 + i % 2);
    for (size_t k = 0; k < goods.size(); ++k)
      prize->propDic.set(static_cast<int>(k), Ref(as<GoodsExVo>(goods[k].get())));
    prizes.set(i, prize);
  }
  FootballPopLayer::show(prizes, FootballPopLayer::Trials);
}

void openWon() { FootballPopLayer::showProperty("射门得分，士气大振", sampleItems(5)); }

void openEquipment() {
  std::vector<Ref<ConfigEquipItem>> pieces;
  for (auto [id, owned] : user().equipmentDic) {
    // Checked before the push, so the list stops at eight pieces; a club with fewer gives a
    // shorter list, and one with none an empty one.
    if (pieces.size() == 8) break;
    pieces.push_back(make<ConfigEquipItem>());
    pieces.back()->equipVo = owned;
  }
  FootballPopLayer::showEquipUpgrade(pieces);
}

const Screen prizePool{"prize pool", &over<openPrizes>};
const Screen shotGoods{"goods of a shot", &over<openWon>};
const Screen trials{"football trials", +[] { return makeScreen("FootballTrialsLayer", 5304); }};
const Screen equipPreview{"equipment preview", &over<openEquipment>};

}  // namespace
