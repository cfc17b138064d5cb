/*
 * Finds the equipment and fight spirits of a player and rewrites their owner in place. Equipment
 * is collected by wornBy and passed piece by piece through hand, while spirits are changed
 * directly, id and name together.
 */
#include "Util/Team/WornGear.h"

#include "Data/Items/CommonEquipmentSoul.h"
#include "Data/Records/PlayerInstanceVo.h"

// Gives a piece to another player; wearer 0: to nobody.
void WornGear::hand(EquipmentInstanceVo& piece, long long wearer) const {
  piece.setPid(wearer);
  CommonEquipmentSoul::getInstance()->exchangeSoulEquipData(wearer, piece.getId(), pieces, souls);
}

std::vector<EquipmentInstanceVo*> WornGear::wornBy(const PlayerInstanceVo& player) const {
  std::vector<EquipmentInstanceVo*> worn;
  // Owner 0 means nobody, so such pieces are skipped even for a player whose id is 0.
  for (auto [id, piece] : pieces)
    if (piece.getPid() > 0 && piece.getPid() == player.getId()) worn.push_back(&piece);
  return worn;
}

void WornGear::exchange(const PlayerInstanceVo& first, const PlayerInstanceVo& second) const {
  // Both lists are taken before a piece moves. Otherwise the pieces just handed to the second
  // player would count as his and go straight back.
  const auto firsts = wornBy(first), seconds = wornBy(second);
  for (EquipmentInstanceVo* piece : firsts) hand(*piece, second.getId());
  for (EquipmentInstanceVo* piece : seconds) hand(*piece, first.getId());
  for (auto [id, spirit] : spirits) {
    const long long wearer = spirit.getPlayerId();
    if (wearer != first.getId() && wearer != second.getId()) continue;
    const PlayerInstanceVo& heir = wearer == first.getId() ? second : first;
    spirit.setPlayerId(heir.getId());
    spirit.setWearName(heir.getName());
  }
}

void WornGear::takeOff(const PlayerInstanceVo& player) const {
  for (EquipmentInstanceVo* piece : wornBy(player)) hand(*piece, 0);
}

void WornGear::takeSpiritsOff(const PlayerInstanceVo& player) const {
  for (auto [id, spirit] : spirits) {
    if (spirit.getPlayerId() != player.getId()) continue;
    spirit.setPlayerId(0);
    spirit.setWearName("");
  }
}
