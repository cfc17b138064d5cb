/*
 * Shows one player's bond as stored and at levels 49 and 70, and the pop-ups for awards and
 * stages. The level variants change the shared club data first, then open the plain bond screen.
 */
#include "Data/Records/TeamRecords.h"
#include "Scenes/Cards/Fetter/FetterLayer.h"
#include "Scenes/Cards/Fetter/FetterPops.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

constexpr long long kBondedStriker = 9000000010;

Ref<FetterLayer> strikersBond() {
  // The power is worked out again before the layer is made, so that it can follow a bond changed
  // just before.
  user().calcPlayerZhanli(*user().playerDic.at(kBondedStriker), true);
  return make<FetterLayer>(kBondedStriker);
}

template <int kLevel>
Ref<FetterLayer> bondAtEndOf() {
  PlayerFetterItemVo& bond = user().playerFetterDic.need(user().playerDic.at(kBondedStriker)->getPlayerId());
  bond.setLevel(kLevel);
  // The experience is taken from the level, so that the two agree.
  bond.setExp(FetterGiftData::getInstance()->getCurExpByLevel(kLevel));
  return strikersBond();
}

template <int kCount>
Ref<FetterGiftPop> giftsInReturn() {
  GoodsList all;
  // With a count of 4, the second argument runs from 1081 to 1084 and the third from 1 to 4.
  for (int i = 0; i < kCount; ++i) all.push_back(make<GoodsExVo>(3, 1081 + i, 1 + i));
  return make<FetterGiftPop>(all);
}

const Screen bondScreen{"bond", &strikersBond};
const Screen bondAtCap{"bond at a cap", &bondAtEndOf<49>};
const Screen bondAtTop{"bond at the top", &bondAtEndOf<70>};
const Screen bondFewAwards{"bond awards", &giftsInReturn<4>};
const Screen bondManyAwards{"bond awards, many", &giftsInReturn<5>};
const Screen bondStage{"bond stage reached", +[] { return make<FetterGiftPop>(3); }};
const Screen bondNextStage{"bond next stage", +[] { return make<FetterInfoPop>(5); }};

}  // namespace
