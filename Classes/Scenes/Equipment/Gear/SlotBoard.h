#pragma once
#include <array>
#include <vector>

#include "Scenes/Common/Cards/EquipItems.h"
#include "Util/Power/EquipPower.h"
#include "engine/ui/widgets.h"

// Returns a copy of the piece, in the record that equipment cards show.
Ref<ConfigEquipItem> itemOfPiece(const EquipmentInstanceVo& piece, GearStore (*gear)() = nullptr);

// Six slots around a figure, each with the two attributes of its piece beside it. A slot's tag is its category.
//   board->onSlot({this, &Editor::choose});  // void choose(int category)
//   board->put(piece, store.power());
class SlotBoard : public ImageView {
 public:
  static constexpr int kSlots = 6;

  explicit SlotBoard(GearStore (*gear)());
  void onSlot(const Call<int>& tap);

  // Shows the piece in the slot of its category, if there is one. With "largest", its attributes are those of
  // largestAttributesOf().
  void put(const EquipmentInstanceVo& piece, const EquipPower& power, bool largest = false);
  void clear(int category);

  EquipSmallItem& slot(int category) const { return *slots_.at(static_cast<size_t>(category - 1)); }
  const EquipmentInstanceVo* pieceIn(int category) const;  // the slot's copy; null: empty slot
  std::vector<long long> ids() const;                      // by slot; 0: empty slot

 private:
  void tapped(Node* slot) { tap_(slot->tag()); }

  std::array<EquipSmallItem*, kSlots> slots_{};
  Call<int> tap_;
  GearStore (*gear_)();
};
