#pragma once
#include <string>
#include <vector>

#include "Model/Equipment/Gear/GearStore.h"
#include "Scenes/Common/Cards/DisplayRecords.h"

class Widget;

// The look of a list's row with a piece of equipment. showEquipment() fills the usual layout "equipRow.json", and
// others whose widgets have the same names.
//   for (auto [id, piece] : user().equipmentDic) items_.push_back(equipItemOf(piece));
//   rows_ = addRows("equipRow.json", {this, &List::showRow});
//   void List::showRow(Widget& row, size_t index) { showEquipment(row, items_[index]); }
struct EquipRowLook {
  float wearerInset = 100;  // distance of the wearer's name from the right end of the board
  float remouldScale = 0.8f, remouldOverlap = 12;
};
inline constexpr EquipRowLook kWearRow{.wearerInset = 120, .remouldScale = 1, .remouldOverlap = 8};

void showEquipment(Widget& row, const Ref<ConfigEquipItem>& item, const EquipRowLook& look = {});

// Returns a copy of the piece, with the name and position of its wearer if that player is in the lineup.
Ref<ConfigEquipItem> equipItemOf(const EquipmentInstanceVo& piece, GearStore (*gear)() = &clubGear);

// An attribute that a piece of equipment raises.
struct EquipAttribute {
  int kind;
  std::string name;
  int value;
};
// Returns the attributes to show for a piece, including remoulding and identification: its own two, or the two largest
// of all if it doesn't have two.
std::vector<EquipAttribute> mainAttributesOf(const EquipmentInstanceVo& piece, const EquipPower& squad);
// Does the same, but always returns the two largest if the piece is remoulded.
std::vector<EquipAttribute> largestAttributesOf(const EquipmentInstanceVo& piece, const EquipPower& squad);
// Returns everything that the piece adds, by attribute.
IntDictionary attributeSumsOf(const EquipmentInstanceVo& piece, const EquipPower& squad);
// Returns a text such as "射门+12,传球+8".
std::string attributeText(const EquipmentInstanceVo& piece, const EquipPower& squad = clubGear().power());
