/*
 * Lists the jersey upgrade, made by name, and its list, which is created directly.
 */
#include "Control/Doors.h"
#include "Scenes/Trades/JerseyUpgrade/JerseyListLayer.h"
#include "sample/world/screen.h"

namespace {

Ref<JerseyListLayer> upgradeable() {
  Dictionary<EquipUpgradeVo> recipes;
  // Fills the dictionary through its parameter, so it must run before the list receives the
  // recipes.
  CommonEquipUpgradeInfo::getInstance()->getAllEquipUpgradeInfo(recipes);
  const auto list = make<JerseyListLayer>();
  list->setUpgradeList(recipes, 0);
  return list;
}

const Screen jerseyScreens[] = {{"jersey upgrade", +[] { return makeScreen("JerseyUpgradeLayer", 5305); }},
                                {"jersey list", +[] { return Ref<Layer>(upgradeable()); }}};

}  // namespace
