/*
 * Opens the spirit list, slots, details and evolution, and the pop-ups for suits and plans. The
 * slots, details and evolution start from the first owned spirit, which is looked up anew whenever
 * one of them is opened.
 */
#include "Scenes/Cards/FightSpirit/FightSpiritAttrLayer.h"
#include "Scenes/Cards/FightSpirit/FightSpiritEvoluteLayer.h"
#include "Scenes/Cards/FightSpirit/FightSpiritInfoLayer.h"
#include "Scenes/Cards/FightSpirit/FightSpiritListLayer.h"
#include "Scenes/Cards/FightSpirit/SuitPops.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

const FightSpiritVo& wornSpirit() {
  auto& owned = user().fightSpiritDic;
  // With an empty dictionary, need(1) stands in for the first spirit, so that there is still
  // something to refer to.
  return owned.empty() ? owned.need(1) : *owned.first();  // a test's invalid response can have emptied the list
}

const Screen spiritList{"spirit list", +[] { return make<FightSpiritListLayer>(FightSpiritListLayer::Wish{}); }};
// The plain list gets an empty wish; this one asks for position 5.
const Screen spiritPick{"spirit pick",
                        +[] { return make<FightSpiritListLayer>(FightSpiritListLayer::Wish{.needPos = 5}); }};
// The slots are those of the player whose id the spirit carries.
const Screen spiritSlots{"spirit slots",
                         +[] { return make<FightSpiritAttrLayer>(SpiritWearer{wornSpirit().getPlayerId()}); }};
const Screen spiritInfo{"spirit info", +[] { return make<FightSpiritInfoLayer>(wornSpirit(), spirits::kClub, true); }};
const Screen spiritEvolution{"spirit evolution", +[] { return make<FightSpiritEvoluteLayer>(wornSpirit()); }};
const Screen spiritSuits{"spirit suits", +[] { return make<FightSpiritSelectPop>(spirits::kClub, Call<int>()); }};
const Screen spiritPlans{"spirit plans", +[] { return make<FightSpiritRecommendPop>(); }};

}  // namespace
