/*
 * Names player cards and equipment details as screens. Cards open on their equipment page, worn
 * gear is read from the club by id, and the piece on offer comes from the configuration instead.
 */
#include "Data/Items/Equipment.h"
#include "Scenes/Cards/CardInfo/NewCardInfoLayer.h"
#include "Scenes/Equipment/Gear/GoodsInfoLayer.h"
#include "Scenes/Equipment/Gear/SlotBoard.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

constexpr long long kStriker = 9000000010, kReserve = 9000000017, kHisSocks = 9200000055;

// A card that opens on its page of equipment.
struct EquipmentCard : NewCardInfoLayer {
  using NewCardInfoLayer::NewCardInfoLayer;
  // The exchange returns the old flag and sets it, so the scroll happens on the first entry alone
  // and a later return keeps the page the user chose. The base class enters first.
  void onEnter() override {
    NewCardInfoLayer::onEnter();
    if (!std::exchange(scrolled_, true)) scrollToPage(0);
  }
  bool scrolled_ = false;
};

// If the club has no such player, the card is built from an empty one rather than through a null
// pointer.
Ref<EquipmentCard> equipmentOf(long long id) {
  const PlayerInstanceVo* player = user().playerDic.at(id);
  return make<EquipmentCard>(*ShownCard::owned(player ? *player : PlayerInstanceVo()));
}

Ref<GoodsInfoLayer> wornPiece() {
  const EquipmentInstanceVo* piece = user().equipmentDic.at(kHisSocks);
  return make<GoodsInfoLayer>(*itemOfPiece(piece ? *piece : EquipmentInstanceVo()),
                              GoodsInfoLayer::Wish{.slot = 2, .training = true});
}

Ref<GoodsInfoLayer> offeredPiece() {
  ConfigEquipItem item;
  Equipment::getInstance()->getEquipInfoById(3116, item.equipVo);
  // The level is set after the lookup has filled the item, so the lookup cannot replace it.
  item.equipVo.setLevel(1);
  return make<GoodsInfoLayer>(item, GoodsInfoLayer::Wish{});
}

const Screen gear[] = {{"equipment of a starter", +[] { return equipmentOf(kStriker); }},
                       {"equipment of a reserve", +[] { return equipmentOf(kReserve); }},
                       {"equipment worn", &wornPiece},
                       {"equipment on offer", &offeredPiece}};

}  // namespace
