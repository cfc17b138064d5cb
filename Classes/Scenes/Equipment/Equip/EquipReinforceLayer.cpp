/*
 * Hosts the level-up and evolution pages as two tabs and carries the chosen piece between them. A
 * page reports its choice through pieceChosen, which stores the id in equipId_, and entered()
 * offers that id to the tab that opens next.
 */
#include "Scenes/Equipment/Equip/EquipReinforceLayer.h"

#include <utility>

#include "Control/Doors.h"
#include "Scenes/Equipment/Equip/EquipEvolvePanel.h"
#include "Scenes/Equipment/Equip/EquipPanel.h"
#include "Scenes/Equipment/Gear/EquipTraining.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

namespace {

// The two doors share one name and differ in their argument: a tab alone, or a wish with a tab and
// a piece.
const Door equipReinforceDoor{"EquipReinforceLayer", [](int tab) { return make<EquipReinforceLayer>(tab); }};
const Door equipReinforcePieceDoor{
    "EquipReinforceLayer", [](const EquipToTrain& wish) { return make<EquipReinforceLayer>(wish.tab, wish.equipId); }};

}  // namespace

template <class Page>
TabHost::Maker EquipReinforceLayer::growthPage() {
  return [this] {
    const auto made = make<Page>();
    made->pieceChosen = {this, &EquipReinforceLayer::selectNewEquip};
    return Ref<Node>(made);
  };
}

bool EquipReinforceLayer::init() {
  add(make<Sprite>("title_bg_1.png"), 320, LayoutHelp::getInstance()->getMidLayoutTop() + 51);
  setTabs({{kLevelUp, "zbsj", growthPage<EquipPanel>()}, {kEvolve, "zbjh", growthPage<EquipEvolvePanel>()}},
          {.background = "rl_bkg.jpg", .swipes = true}, firstTab_);
  return true;
}

void EquipReinforceLayer::onEnter() {
  TabHost::onEnter();
  observe("SN_EQUIPLVUP_3", &EquipReinforceLayer::showEvolution);
}

void EquipReinforceLayer::entered(int tag) {
  if (std::exchange(filledTab_, tag) == tag) return;  // returned from the list or a pop
  EquipGrowthPage& shown = *page<EquipGrowthPage>(tag);
  shown.autoOnEnter();
  // The piece given to the constructor is used once. The exchange clears it, so later tab changes
  // go by equipId_.
  if (const long long id = std::exchange(handedOver_, 0)) return shown.choose(id);
  const EquipmentInstanceVo* piece = user().equipmentDic.at(equipId_);
  // A piece that no longer exists or cannot be raised in this tab leaves the page empty.
  shown.show(piece && shown.suits(*piece) ? equipId_ : 0);
}
