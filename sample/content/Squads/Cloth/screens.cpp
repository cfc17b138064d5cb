// The kits of the sample's club.
#include "Scenes/Common/Pops/PlayerOutPutPop.h"
#include "Scenes/Squads/Cloth/ClothBagLayer.h"
#include "Scenes/Squads/Cloth/ClothInfoLayer.h"
#include "Scenes/Squads/Cloth/ClothLayer.h"
#include "Scenes/Squads/Cloth/ClothNumberPop.h"
#include "Scenes/Squads/Cloth/ClothPropLayer.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

// Builds a kit from its arguments alone, without the club's data. The level status follows from
// the pieces: only more than 20 set it, so 40 gives 1, while 12 and 4 give 0.
Ref<ClothInfoVo> kit(int item, int level, int pieces) {
  auto kit = make<ClothInfoVo>();
  kit->setDebrisId(item);
  kit->setLevel(level);
  kit->setNum(pieces);
  kit->setLevelStatus(pieces > 20);
  return kit;
}

const Screen hub{"kit hub", +[] { return make<ClothLayer>(); }};
const Screen bag{"kit bag", +[] { return make<ClothBagLayer>(); }};
const Screen prop{"kit bonus", +[] { return make<ClothPropLayer>(4); }};
// The count is a template argument so that each version is a plain function whose address a Screen
// can take.
template <int Pieces>
Ref<ClothInfoLayer> kitDetail() {
  auto layer = make<ClothInfoLayer>();
  layer->setConfigData(kit(6002, 1, Pieces));
  return layer;
}

const Screen detail{"kit detail", &kitDetail<40>};
const Screen tooFew{"kit detail with too few pieces", &kitDetail<12>};
const Screen evolved{"kit evolved", +[] { return make<ClothEvlovePop>(kit(6002, 2, 4), false); }};
const Screen made{"kit made", +[] { return make<ClothEvlovePop>(kit(6103, 0, 4), true); }};

const Screen road{"kit source", +[] { return make<PlayerOutPutPop>("获得途径", "俱乐部商店、签到奖励、杯赛奖励"); }};
const Screen numbers{"shirt numbers", +[] {
                       ClothNumberPop::Cards cards;
                       // Refreshes the battle dictionary before the loop reads it; otherwise the
                       // cards would show whatever it held before.
                       user().updatePlayerBattleDic();
                       // Each entry gives one card, so an empty dictionary leaves the pop-up with
                       // an empty list.
                       for (auto [position, player] : user().playerBattleDic) {
                         auto item = make<ConfigCardItem>();
                         item->playerVo = player;
                         cards.push_back(make<CardSmallItem>());
                         // The card is already in the list here, so back() is the one just made.
                         cards.back()->setConfigData(item);
                       }
                       return make<ClothNumberPop>(cards, ClothNumberPop::Club);
                     }};

}  // namespace
