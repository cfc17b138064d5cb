#pragma once
#include <array>

#include "Model/Equipment/Gear/GearStore.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "engine/ui/widgets.h"

class PowerBar;

// The five remould slots of a piece: those without a record are made up, open or locked by its star.
Dictionary<EquipRemouldVo> remouldSlotsOf(const EquipmentInstanceVo& piece, const GearStore& store);

// A piece in full: its large card, its two attributes and, where the squad has it, remoulds, identification and soul.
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

// The piece's description, to stand below its board. The answer is its lower edge.
float addEquipDescription(Node& screen, const EquipmentInstanceVo& piece, float top);
