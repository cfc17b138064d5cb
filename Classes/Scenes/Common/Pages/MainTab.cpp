#include "Scenes/Common/Pages/MainTab.h"

#include "Base/Texts.h"
#include "Control/BackfroundController.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Util/Team/UserData.h"

void MainTab::addBars(std::string_view titleKey) {
  if (!titleKey.empty()) add(GmControl::createTitle(titleKey), width() / 2, top() + 34);
  addBackBar(*this);
}

void MainTab::addDiamonds() {
  diamonds_ = add(make<LabelCoin>("", 20.0f, Currency::Diamond), Vec{10, bottom() + 15}, 2);
  diamonds_->setColor(colors::yellow);
  diamonds_->setName("diamonds");
}

void MainTab::onEnter() {
  SubLayer::onEnter();
  BackfroundController::getInstance()->switchByTag(background_);
  if (!diamonds_) return;
  observe("diamandupdate", &MainTab::showDiamonds);
  showDiamonds();
}

void MainTab::showDiamonds() {
  diamonds_->setText(texts::store("zuanshinum") + std::to_string(user().teamInfo.getDiamond()));
}

void MainTab::leftItemCb(Object*) { goToTab(tab::kHome); }
