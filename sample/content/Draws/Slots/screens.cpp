/*
 * Names the slot machine, its ranking and shop, and the lucky cat as screens. The ranking popup
 * gets a model filled here with six places, while the other screens are opened by name.
 */
#include "Control/Hubs.h"
#include "Scenes/Draws/Slots/ActivitySlotMachineRankPop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/content/Common/Pieces/sampleclubs.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

Ref<Layer> slotMachine() { return makeScreen("ActivitySlotMachineLayer", 5217); }
Ref<Layer> luckyCat() { return makeScreen("ActivityPlutusCatLayer", 5274); }

void openSlotRanks() {
  auto answer = make<ActivitySlotMachineModel>();
  answer->setFruitNum(340);
  for (int rank = 1; rank <= 6; ++rank) {
    auto place = make<BashenRankVo>();
    place->setRank(rank);
    // Ranks 1 to 5 get type 1 and the sixth gets 0, so both kinds appear in the list.
    place->setType(rank < 6);
    place->setName(sampleClub(rank - 1));
    // Dividing by the rank keeps the counts falling: 90000, 45000, 30000, down to 15000 for the
    // sixth.
    place->setMatchCount(90000 / rank);
    int number = 0;
    // The postfix increment numbers the three awards 0, 1 and 2.
    for (const Ref<GoodsVo>& one : sampleItems(3)) place->awardList.set(number++, Ref(as<GoodsExVo>(one.get())));
    answer->rankDic.set(rank, place);
  }
  Pop::show<ActivitySlotMachineRankPop>(answer);
}

const Screen drawSlotScreens[] = {{"draw slot machine", &slotMachine},
                                  {"draw slot ranking", &over<openSlotRanks>},
                                  {"draw lucky cat", &luckyCat},
                                  {"draw slot shop", +[] { return makeInHub("ActivitySlotMachineStoreLayer"); }}};

}  // namespace
