#pragma once
#include <array>

#include "Model/Equipment/Gear/GearStore.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "engine/ui/widgets.h"

class PowerBar;

// Returns the five remould slots of a piece. A slot without a record is open or locked, depending on the piece's stars.
Dictionary<EquipRemouldVo> remouldSlotsOf(const EquipmentInstanceVo& piece, const GearStore& store);

// Shows all about a piece: its large card, its two attributes and, if the squad has the piece, its remoulds,
// identification and soul.
class EquipBoard : public Panel {
 public:
  EquipBoard(const ConfigEquipItem& item, bool owned);

  EquipBigItem& card() const { return *card_; }
  void showCard(const Ref<ConfigEquipItem>& item) { card_->setConfigData(item); }
  void showAttributes(const EquipmentInstanceVo& piece, int level);
  void showGrowth(const EquipmentInstanceVo& piece, const GearStore& store);  // remoulds and identification
  void showSoul(const EquipmentInstanceVo* piece, const GearStore& store);

 private:
  void showAttribute(size_t index, int kind, double value);
  void showSources();

  Widget* board_;
  EquipBigItem* card_;
  std::array<PowerBar*, 2> bars_{};
  std::string road_;
};

// Adds the piece's description below its board. Returns the y of the description's lower edge.
float addEquipDescription(Node& screen, const EquipmentInstanceVo& piece, float top);
