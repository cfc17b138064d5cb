/*
 * Shows the background before TabHost enters, and adds the title strip behind the tabs.
 */
#include "Scenes/Common/Pages/PlainTabs.h"

#include "Control/BackfroundController.h"
#include "Util/Helpers/LayoutHelp.h"

void PlainTabs::setPlainTabs(std::vector<Tab> tabs, int first, const char* background) {
  // Keeps only the pointer, so the name must outlive the screen, as a literal does.
  background_ = background;
  add(make<Sprite>("title_bg_1.png"), Vec{width() / 2, LayoutHelp::getInstance()->getMidLayoutTop() + 51}, -1);
  setTabs(std::move(tabs), {}, first);
}

void PlainTabs::onEnter() {
  if (*background_) BackfroundController::getInstance()->setBackgroundImageWithName(background_);
  TabHost::onEnter();
}
