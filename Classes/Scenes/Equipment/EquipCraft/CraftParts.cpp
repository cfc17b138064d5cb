/*
 * Small helpers that put icons and amounts on a widget and format an identified attribute.
 */
#include "Scenes/Equipment/EquipCraft/CraftParts.h"

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Equipment/Gear/GearTexts.h"

void addMaterial(Widget& on, int item, float width, Vec place, const char* over) {
  // A cost of 0 with font size 0 uses the strip for its icon alone; callers show amounts
  // separately, for example with addAmount().
  on.addNode(make<CostStrip>(CostLook{.iconWidth = width, .fontSize = 0, .over = over}), place.x, place.y, 1)
      ->setCosts({{item, 0}});
}

LabelCoin* addAmount(Widget& on, const char* name, const Ref<LabelCoin>& amount, Vec place) {
  amount->setName(name);
  return on.addNode(amount, place.x, place.y, 1);
}

std::string identifiedText(int attribute, int value) {
  return texts::reinforce("ei_lab_pro", attributeName(attribute), value);
}
