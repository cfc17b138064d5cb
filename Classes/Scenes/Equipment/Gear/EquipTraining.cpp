/*
 * Decides which kinds of training a piece is offered, and in which state, from its stars, level,
 * soul and remould slots. It only computes values, and the screen turns them into buttons. Kinds
 * that no rule touches keep the defaults of EquipTraining.
 */
#include "Scenes/Equipment/Gear/EquipTraining.h"

#include "Data/Records/LevelCap.h"

namespace {

using enum EquipTraining::State;

constexpr int kIdentifyLevel = 60;

void offerGrowth(EquipTraining& offer, const EquipmentInstanceVo& piece, bool ownPiece) {
  const int star = piece.getStar(), most = levelCap(star);
  const bool full = piece.getLevel() >= most;
  offer.levelUp = full ? Max : ownPiece ? On : Off;
  if (star < kMostPlainStars) {
    // Up to 6 stars a piece can only evolve. At 7 it breaks through once its level is full, and
    // until then evolving is shown as at its maximum.
    offer.evolve = star >= kFirstGrowingStar ? On : Off;
  } else if (star == kMostPlainStars) {
    if (full)
      offer.breakThrough = On;
    else
      offer.evolve = Max;
  } else if (piece.getPid() > 0 && piece.getSoulEquipId() == 0) {
    offer.addSoul = On;
    if (full && star != kLastStar) {
      // Adding a soul and breaking through are both possible here, so levelling up, which is
      // already at its maximum, gives up its place.
      offer.levelUp = Hidden;
      offer.breakThrough = On;
    }
  } else {
    offer.breakThrough = star == kLastStar ? Max : piece.getLevel() == most ? On : Off;
  }
}

EquipTraining::State remouldOffer(const Dictionary<EquipRemouldVo>& slots) {
  int done = 0, untouched = 0;
  for (auto [place, slot] : slots) {
    done += isRemoulded(slot);
    untouched += slot.getAddLevel() == kOpenRemouldSlot;
  }
  // Slots with the grades 2, 4 and 0 give On: one is done and one is open. With 4 and 0 the result
  // is OnUntouched, with 2 and 0 it is OnAtMax.
  if (done == 0) return untouched ? OnUntouched : Off;
  return untouched ? On : OnAtMax;
}

}  // namespace

EquipTraining EquipTraining::of(const EquipmentInstanceVo& piece, const Dictionary<EquipRemouldVo>& slots,
                                const Allowed& allowed) {
  EquipTraining offer;
  if (allowed.growth)
    offerGrowth(offer, piece, allowed.ownPiece);
  else
    offer.evolve = Off;
  if (piece.getSoulEquipId() != 0 || !allowed.ownPiece) return offer;

  if (piece.getLevel() < kIdentifyLevel || !allowed.identify)
    offer.identify = Off;
  else
    (piece.getAuthType() > 0 ? offer.convert : offer.identify) = On;
  offer.remould = piece.getStar() >= kFirstGrowingStar && allowed.remould ? remouldOffer(slots) : Off;
  return offer;
}
