#include "Scenes/Common/Pages/SubLayer.h"

#include "Control/LayerController.h"

void SubLayer::leftItemCb(Object*) { LayerController::getInstance()->popSubLayer(); }

void SubLayer::setUp(std::string_view background, std::string_view titleKey) {
  const float middle = width() / 2;
  add(make<Sprite>(background), Vec{middle, height() / 2}, -2);
  add(GmControl::createTitle(titleKey), middle, top() + 34);
  add(BottomPanel::createWithType(this), Vec{middle, bottom() - 40}, -1);
}
