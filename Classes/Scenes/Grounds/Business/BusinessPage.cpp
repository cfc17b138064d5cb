#include "Scenes/Grounds/Business/BusinessPage.h"

#include "Control/LayerController.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Grounds/Business/BusinessEventLayer.h"

float BusinessPage::middleTop() { return LayoutHelp::getInstance()->getMidLayoutTop(); }

void BusinessPage::setUp(std::string_view title, float depth) {
  add(make<Sprite>("bp_bkg.jpg"), size().middle(), -1);
  addBackBar(*this, 1);
  add(make<Sprite>(title), Vec{width() / 2, middleTop() - depth}, 10);
}

TipItem* BusinessPage::addAdventures() {
  auto* button =
      add(GmControl::createTextButton("qiyu", {this, &BusinessPage::qiyuBtnCallback}), Vec{320, barButtonY()}, 3);
  return button->add(make<TipItem>(), Vec{button->width() - 13, button->height() - 13}, 2);
}

void BusinessPage::qiyuBtnCallback() { LayerController::getInstance()->pushSubLayer(make<BusinessEventLayer>()); }
