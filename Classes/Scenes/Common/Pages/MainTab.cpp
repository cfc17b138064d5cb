/*
 * Gives a main tab its shared bars on request, and switches the scene's background at each entry
 * rather than once, because the picture belongs to the scene and another tab may have changed it
 * meanwhile.
 */
#include "Scenes/Common/Pages/MainTab.h"

#include "Base/Texts.h"
#include "Control/BackfroundController.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Labels/CoinLabels.h"

void MainTab::addBars(std::string_view titleKey) {
  if (!titleKey.empty()) add(GmControl::createTitle(titleKey), width() / 2, top() + 34);
  addBackBar(*this);
}

void MainTab::addDiamonds() {
  auto* diamonds =
      add(make<BalanceLabel>(texts::store("zuanshinum") + "%d", 20.0f, Currency::Diamond), Vec{10, bottom() + 15}, 2);
  diamonds->setColor(colors::yellow);
  diamonds->setName("diamonds");
}

void MainTab::onEnter() {
  SubLayer::onEnter();
  BackfroundController::getInstance()->switchByTag(background_);
}

void MainTab::leftItemCb(Object*) { goToTab(tab::kHome); }
