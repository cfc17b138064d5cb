/*
 * Names the remould, soul and identification pages and popups as screens. Most work on one piece
 * of the club's equipment, which helpers alter in place before the layer is made, so what one
 * screen sets is still there for the next.
 */
#include "Scenes/Equipment/EquipCraft/EquipAddSoulLayer.h"
#include "Scenes/Equipment/EquipCraft/EquipIdentifyLayer.h"
#include "Scenes/Equipment/EquipCraft/EquipNewRemouldLayer.h"
#include "Scenes/Equipment/EquipCraft/IdentifyPops.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

constexpr long long kCraftedSocks = 9200000055;

// An attribute above 0 comes with the value 24, and 0 clears the value too, which undoes what an
// earlier call with 5 left behind.
long long identifiedSocks(int attribute) {
  if (EquipmentInstanceVo* piece = user().equipmentDic.at(kCraftedSocks)) {
    piece->setAuthType(attribute);
    piece->setAuthValue(attribute > 0 ? 24 : 0);
  }
  return kCraftedSocks;
}

Ref<EquipAddSoulLayer> socksWithSoul() {
  if (EquipmentInstanceVo* host = user().equipmentDic.at(kCraftedSocks)) {
    host->setStar(8);
    // Looks for pieces of the host's category with pid 0 and star 6. The host has just been given
    // star 8, so it cannot match itself.
    for (auto [id, piece] : user().equipmentDic)
      if (piece.getPid() == 0 && piece.getCategory() == host->getCategory() && piece.getStar() == 6)
        clubGear().putSoulOn(kCraftedSocks, 1, id);
  }
  return make<EquipAddSoulLayer>(kCraftedSocks);
}

// The new roll is a template argument, so each instance is a plain function without parameters
// that the table can point to.
template <int kAttribute, int kValue>
Ref<EquipIdentifyConfirmPop> washed() {
  using Roll = EquipIdentifyConfirmPop::Roll;
  // The old roll, 5 with 24, matches what identifiedSocks(5) sets. In the best case the new value
  // of 40 equals the third argument.
  return make<EquipIdentifyConfirmPop>(Roll{5, 24}, Roll{kAttribute, kValue}, 40, Call<>());
}

const Screen crafts[] = {{"equipment remould", +[] { return make<EquipNewRemouldLayer>(kCraftedSocks); }},
                         {"equipment remould without a piece", +[] { return make<EquipNewRemouldLayer>(); }},
                         {"equipment soul", &socksWithSoul},
                         {"equipment identification",
                          +[] { return make<EquipIdentifyLayer>(EquipIdentifyLayer::kIdentify, identifiedSocks(0)); }},
                         {"equipment identification wash",
                          +[] { return make<EquipIdentifyLayer>(EquipIdentifyLayer::kConvert, identifiedSocks(5)); }},
                         {"equipment identification washed", &washed<7, 19>},
                         {"equipment identification washed best", &washed<5, 40>},
                         {"equipment identification explained", +[] { return make<EquipIdentifyInfoPop>(); }}};

}  // namespace
