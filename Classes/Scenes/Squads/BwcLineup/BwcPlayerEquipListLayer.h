#pragma once
#include "Scenes/Equipment/Gear/PlayerEquipListLayer.h"

// Lists the equipment that a player of the best world cup can wear in one slot.
class BwcPlayerEquipListLayer : public PlayerEquipListLayer {
 public:
  explicit BwcPlayerEquipListLayer(const Wish& wish) : PlayerEquipListLayer(wish) { gear_ = &bestWorldCupGear; }

 private:
  void showInfo(const Pick& pick) override;
};
