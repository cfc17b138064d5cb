#pragma once
#include "Scenes/Common/Pages/EquipPickList.h"

// Lists the equipment for one slot of a set. After OK, "then" gets the id of the ticked piece, or 0 for an empty slot.
//   pushSubLayer(make<WardrobeEquipListLayer>(ids_[slot], mode_.store, slot,
//                                             Call<long long>(this, &Editor::replaceEquipCallback)));
class WardrobeEquipListLayer : public EquipPickList {
 public:
  // Category 0 lists all pieces, unsorted.
  WardrobeEquipListLayer(long long current, GearStore (*gear)(), int category, const Call<long long>& then);

 private:
  Score scoreOf(const Piece& piece, bool ticked) const override;
  void ticksChanged() override { chooseId_ = ticked().empty() ? 0 : ticked().front(); }
  void chosen(const Ids&) override { then_(chooseId_); }

  long long current_, chooseId_;
  int category_;
  Call<long long> then_;
};
