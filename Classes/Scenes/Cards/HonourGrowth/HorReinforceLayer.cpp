/*
 * Hosts the level page and the star page in two tabs and keeps both on the same player. A page
 * reports a newly picked player through picked, which stores the id in wish_, and entered hands
 * that id to the other page when the tab changes. A HorSetIsNeedUpdateCard notice with a value
 * other than 1 turns this off until the layer is entered again.
 */
#include "Scenes/Cards/HonourGrowth/HorReinforceLayer.h"

#include "Control/Doors.h"
#include "Scenes/Cards/HonourGrowth/HorRisingStarPanel.h"
#include "Scenes/Cards/HonourGrowth/HorUpgradePanel.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

const Door horReinforceDoor{"HorReinforceLayer",
                            [](int tab) { return make<HorReinforceLayer>(PlayerWish{.tab = tab}); }};
const Door horReinforcePlayerDoor{"HorReinforceLayer",
                                  [](const PlayerWish& wish) { return make<HorReinforceLayer>(wish); }};

}  // namespace

template <class Panel>
TabHost::Maker HorReinforceLayer::growthPage() {
  return [this] {
    const auto made = make<Panel>();
    made->picked = {this, &HorReinforceLayer::selectNewPlayer};
    made->changed = wish_.changed;
    return Ref<Node>(made);
  };
}

bool HorReinforceLayer::init() {
  add(make<Sprite>("title_bg_1.png"), 320, LayoutHelp::getInstance()->getMidLayoutTop() + 51);
  setTabs({{kLevel, "rysj", growthPage<HorUpgradePanel>()}, {kStar, "rysx", growthPage<HorRisingStarPanel>()}},
          {.background = "hp_ref_bg.jpg", .swipes = true, .dots = false}, wish_.tab);
  return true;
}

void HorReinforceLayer::onEnter() {
  showsChosen_ = true;
  observe("HorSetIsNeedUpdateCard", &HorReinforceLayer::setIsNeedUpdateCard);
  TabHost::onEnter();
}

// Updates the page only if the tab has changed: on return from a list the page keeps its materials.
void HorReinforceLayer::entered(int tag) {
  // The exchange comes first in the condition, so the tab is recorded even while showsChosen_ is
  // false.
  if (std::exchange(enteredTab_, tag) != tag && showsChosen_) page<GrowthPage>(tag)->updateViewByPlayerId(wish_.id);
}

void HorReinforceLayer::leftItemCb(Object* sender) {
  // Copied first, because the base call may destroy this layer and wish_ with it.
  const Call<> left = wish_.left;
  TabHost::leftItemCb(sender);
  left();
}
