#include "Scenes/Equipment/Wardrobe/WardrobeEquipListLayer.h"

#include "Util/Team/BwcUserData.h"

WardrobeEquipListLayer::WardrobeEquipListLayer(long long current, int dataType, int category,
                                               const Call<long long>& then)
    : current_(current), chooseId_(current), category_(category), then_(then) {
  look_ = kWearRow;
  kind_.unticks = true;
  if (dataType == kBestWorldCup) squad_ = BwcUserData::getInstance();
  preset({current});
}

WardrobeEquipListLayer::Score WardrobeEquipListLayer::scoreOf(const Piece& piece, bool ticked) const {
  if (!squad_ && piece.getSoulEquipId() > 0 && piece.getId() != current_) return {};
  if (category_ == 0) return 0;
  if (piece.getCategory() != category_) return {};
  return ticked * 1'000'000'000'000 + piece.getStar() * 100'000'000'000 + piece.getLevel() * 100'000'000LL +
         (piece.getPid() > 0) * 10'000 + piece.getEid();
}
