#pragma once
#include <string>
#include <vector>

#include "Data/Records/DisplayRecords.h"
#include "Model/Equipment/Gear/GearStore.h"

class Widget;

// The row of a piece of equipment. "equipRow.json" is the usual layout; one with more buttons names its parts alike.
//   for (auto [id, piece] : user().equipmentDic) items_.push_back(equipItemOf(piece));
//   rows_ = addRows("equipRow.json", {this, &List::showRow});
//   void List::showRow(Widget& row, size_t index) { showEquipment(row, items_[index]); }
struct EquipRowLook {
  float wearerInset = 100;  // from the board's right end
  float remouldScale = 0.8f, remouldOverlap = 12;
};
inline constexpr EquipRowLook kWearRow{.wearerInset = 120, .remouldScale = 1, .remouldOverlap = 8};

void showEquipment(Widget& row, const Ref<ConfigEquipItem>& item, const EquipRowLook& look = {});

// A copy of the piece, with name and place of its wearer if he is in the lineup.
Ref<ConfigEquipItem> equipItemOf(const EquipmentInstanceVo& piece, GearStore (*gear)() = &clubGear);

struct EquipAttribute {
  int kind;
  std::string name;
  int value;
};
// What a piece is known by, with remould and identification: its two attributes where it has two, else the largest two
// of all that it adds.
std::vector<EquipAttribute> mainAttributesOf(const EquipmentInstanceVo& piece, const EquipPower& squad);
// The same, but the largest two of a remoulded piece in any case.
std::vector<EquipAttribute> largestAttributesOf(const EquipmentInstanceVo& piece, const EquipPower& squad);
IntDictionary attributeSumsOf(const EquipmentInstanceVo& piece, const EquipPower& squad);  // all that it adds, by kind
// "射门+12,传球+8"
std::string attributeText(const EquipmentInstanceVo& piece, const EquipPower& squad = clubGear().power());
