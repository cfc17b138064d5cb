/*
 * Names the player collection's screens. Those that raise a player write to the shared collection
 * first, then read it back through PlayerCollection.
 */
#include "Scenes/Collections/Collection/PlayerActiveLayer.h"
#include "Scenes/Collections/Collection/PlayerLevelUpPop.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

constexpr int kValue = 20;  // as the collection's own screen shows it

int props() { return user().teamInfo.getPlayerColPro(); }

// The id and star are template arguments so that each instance is a plain function without
// parameters, which a Screen can hold.
template <int kPlayerId, int kStar>
Ref<PlayerLevelUpPop> collectedPlayer() {
  user().playerCollectDic.need(kPlayerId).setStar(kStar);
  // The player is dereferenced, so the id must exist in the collection. The star is set beforehand
  // so that the pop sees it.
  return make<PlayerLevelUpPop>(Call<int>(), *PlayerCollection().player(kPlayerId), props());
}

const Screen playerCollection{"player collection", +[] { return make<PlayerActiveLayer>(); }};
const Screen collectionRaise{"player collection raise", &collectedPlayer<10007915, 2>};
const Screen collectionFull{"player collection full", &collectedPlayer<10030209, 1>};
const Screen collectionLevels{"player collection levels", +[] { return make<PlayerLevelPop>(kValue); }};
const Screen collectionOneKey{
    "player collection one key", +[] {
      return make<PlayerOneKeyUpPop>(Call<int>(), PlayerOneKeyUpPop::Offer{kValue, 80, props(), 120, 20, 1});
    }};
const Screen collectionFilter{
    "player collection filter", +[] {
      return make<PlayerShowItemPop>(PlayerCollection::Filter::All, Vec{536, 660}, true, false);
    }};

}  // namespace
