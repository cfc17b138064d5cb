#include "Scenes/Common/Pages/PlainTabs.h"

#include "Control/BackfroundController.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Util/Helpers/LayoutHelp.h"

void PlainTabs::setPlainTabs(std::vector<Tab> tabs, int first, const char* background) {
  background_ = background;
  add(make<Sprite>("title_bg_1.png"), Vec{width() / 2, LayoutHelp::getInstance()->getMidLayoutTop() + 51}, -1);
  setTabs(std::move(tabs), {.buttonPriority = -20}, first);
}

void PlainTabs::onEnter() {
  if (*background_) BackfroundController::getInstance()->setBackgroundImageWithName(background_);
  TabHost::onEnter();
}

ControlButton* addBarButton(Node& screen, const Ref<ControlButton>& button, const char* name, float x) {
  button->setName(name);
  button->setTouchPriority(-20);
  return screen.add(button, Vec{x, barButtonY()}, 3);
}
