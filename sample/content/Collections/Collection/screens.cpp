#include "Scenes/Collections/Collection/PlayerActiveLayer.h"
#include "Scenes/Collections/Collection/PlayerLevelUpPop.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

template <int kPlayerId, int kStar>
Ref<PlayerLevelUpPop> collectedPlayer() {
  user().playerCollectDic.need(kPlayerId).setStar(kStar);
  return make<PlayerLevelUpPop>(*PlayerCollection().player(kPlayerId), 120);
}

const Screen playerCollection{"player collection", +[] { return make<PlayerActiveLayer>(); }};
const Screen collectionRaise{"player collection raise", &collectedPlayer<10007915, 2>};
const Screen collectionFull{"player collection full", &collectedPlayer<10030209, 1>};
const Screen collectionLevels{"player collection levels", +[] { return make<PlayerLevelPop>(95); }};
const Screen collectionOneKey{"player collection one key", +[] {
                                return make<PlayerOneKeyUpPop>(PlayerOneKeyUpPop::Offer{25, 85, 120, 120, 10, 1});
                              }};
const Screen collectionFilter{
    "player collection filter", +[] {
      return make<PlayerShowItemPop>(PlayerCollection::Filter::All, Vec{536, 660}, true, false);
    }};

}  // namespace
