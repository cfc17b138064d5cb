/*
 * Defines three tabbed screens that differ only in their tabs, and registers a door for each. A
 * door's number selects the tab to open first; it passes through the constructor into first_ and
 * reaches setTabs() in init().
 */
#include "Scenes/Cards/Card/CardTabs.h"

#include "Control/Doors.h"
#include "Scenes/Cards/Card/CardDebrisListLayer.h"
#include "Scenes/Cards/Card/CardEquipListLayer.h"
#include "Scenes/Cards/Card/CardPlayerListLayer.h"
#include "Scenes/Cards/Card/EquipDebrisListLayer.h"
#include "Scenes/Cards/PlayerSkin/SkinDebriesListLayer.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

const Door cardPlayerDoor{"CardPlayerLayer", [](int tab) { return make<CardPlayerLayer>(tab); }};
const Door cardEquipDoor{"CardEquipLayer", [](int tab) { return make<CardEquipLayer>(tab); }};
// Ignores the number, since this screen has a single tab.
const Door cardSkinDoor{"CardSkinLayer", [](int) { return make<CardSkinLayer>(); }};

}  // namespace

bool CardTabs::init() {
  add(make<Sprite>("title_bg_1.png"), Vec{width() / 2, LayoutHelp::getInstance()->getMidLayoutTop() + 51}, -1);
  // Hands the tabs over for good, so init() can run only once for each screen.
  setTabs(std::move(tabs_), {}, first_);
  return true;
}

CardPlayerLayer::CardPlayerLayer(int tab)
    : CardTabs({{kOwned, "qy", pageOf<CardPlayerListLayer>()}, {kFragments, "qysp", pageOf<CardDebrisListLayer>()}},
               tab) {}

CardEquipLayer::CardEquipLayer(int tab)
    : CardTabs({{kOwned, "zb", pageOf<CardEquipListLayer>()}, {kFragments, "zbsp", pageOf<EquipDebrisListLayer>()}},
               tab) {}

CardSkinLayer::CardSkinLayer() : CardTabs({{0, "pfsp", pageOf<SkinDebriesListLayer>()}}, 0) {}
