#pragma once
#include <array>
#include <vector>

#include "Scenes/Common/Cards/EquipItems.h"
#include "Util/Power/EquipPower.h"
#include "engine/ui/widgets.h"

// A copy of the piece, as the cards of equipment take it.
Ref<ConfigEquipItem> itemOfPiece(const EquipmentInstanceVo& piece, GearStore (*gear)() = nullptr);

// Six slots round a figure, each with the two attributes of its piece beside it. A slot's tag is its category.
//   board->onSlot({this, &Editor::choose});  // void choose(int category)
//   board->put(piece, store.power());
class SlotBoard : public ImageView {
 public:
  static constexpr int kSlots = 6;

  explicit SlotBoard(GearStore (*gear)());
  void onSlot(const Call<int>& tap);

  // Into the slot of its category, if any; "largest": see largestAttributesOf.
  void put(const EquipmentInstanceVo& piece, const EquipPower& power, bool largest = false);
  void clear(int category);

  EquipSmallItem& slot(int category) const { return *slots_.at(static_cast<size_t>(category - 1)); }
  const EquipmentInstanceVo* pieceIn(int category) const;  // the slot's copy; none when it is empty
  std::vector<long long> ids() const;                      // by slot; 0 for an empty one

 private:
  void tapped(Node* slot) { tap_(slot->tag()); }

  std::array<EquipSmallItem*, kSlots> slots_{};
  Call<int> tap_;
  GearStore (*gear_)();
};
