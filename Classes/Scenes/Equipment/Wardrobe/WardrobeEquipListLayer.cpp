/*
 * Sets up the pick list for one slot of a set, and ranks the pieces by a single number.
 */
#include "Scenes/Equipment/Wardrobe/WardrobeEquipListLayer.h"

WardrobeEquipListLayer::WardrobeEquipListLayer(long long current, GearStore (*gear)(), int category,
                                               const Call<long long>& then)
    : current_(current), chooseId_(current), category_(category), then_(then) {
  look_ = kWearRow;
  kind_.unticks = true;
  gear_ = gear;
  preset({current});
}

WardrobeEquipListLayer::Score WardrobeEquipListLayer::scoreOf(const Piece& piece, bool ticked) const {
  // Tested before the category, so it holds for category 0 too.
  if (gear_ == &clubGear && piece.getSoulEquipId() > 0 && piece.getId() != current_) return {};
  if (category_ == 0) return 0;
  if (piece.getCategory() != category_) return {};
  // Each property has its own decimal places, so a tick outweighs stars, and stars outweigh the
  // level: 5 stars, level 20, worn, eid 301 gives 502,000,010,301.
  return ticked * 1'000'000'000'000 + piece.getStar() * 100'000'000'000 + piece.getLevel() * 100'000'000LL +
         (piece.getPid() > 0) * 10'000 + piece.getEid();
}
