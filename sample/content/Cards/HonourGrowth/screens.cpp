/*
 * Opens the honour growth layers for one sample player, and once for nobody. The player and the
 * tab travel in a wish, whose unset fields keep their defaults. The batch details are made from a
 * finished plan, so nothing has to be chosen on the batch layer first.
 */
#include "Scenes/Cards/HonourGrowth/HorAdvancedLayer.h"
#include "Scenes/Cards/HonourGrowth/HorBatchStarUpLayer.h"
#include "Scenes/Cards/HonourGrowth/HorReinforceLayer.h"
#include "sample/world/screen.h"

namespace {

constexpr long long kSampleHonour = 9100000001;

Ref<Layer> honourNobody() { return make<HorReinforceLayer>(); }
Ref<Layer> honourLevel() { return make<HorReinforceLayer>(PlayerWish{.id = kSampleHonour}); }
Ref<Layer> honourStar() {
  return make<HorReinforceLayer>(PlayerWish{.id = kSampleHonour, .tab = HorReinforceLayer::kStar});
}
Ref<Layer> honourAdvance() { return make<HorAdvancedLayer>(PlayerWish{.id = kSampleHonour}); }
Ref<Layer> honourBatch() { return make<HorBatchStarUpLayer>(); }
Ref<Layer> honourShares() {
  // Counted from the sample player, the four mains are 9100000001, 9100000006, 9100000008 and
  // 9100000012.
  const honourGrowth::Ids mains{kSampleHonour, kSampleHonour + 5, kSampleHonour + 7, kSampleHonour + 11};
  return make<HorBatchShowLayer>(honourGrowth::BatchPlan(mains, 0, 3));
}

const Screen screens[] = {{"honour growth without a player", &honourNobody},
                          {"honour level", &honourLevel},
                          {"honour star", &honourStar},
                          {"honour advance", &honourAdvance},
                          {"honour batch", &honourBatch},
                          {"honour batch details", &honourShares}};

}  // namespace
