/*
 * Gives the academy's screens their common frame and the means to open further screens. A subclass
 * calls setUp() first, which sets root_ and adds the back bar; addAction() and addRules() then put
 * buttons at the height of that bar.
 */
#include "Scenes/Staff/Teens/TeensPage.h"

#include "Control/LayerController.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

void TeensPage::setUp(std::string_view background, std::string_view layout) {
  const float middle = width() / 2;
  add(make<Sprite>(background), Vec{middle, height() / 2}, -2);
  addBackBar(*this);
  root_ = addLayout(layout, {middle, LayoutHelp::getInstance()->getMidLayoutTop()}, {0.5f, 1});
  root_->get<ImageView>("img_coach")->load(formatted("t_coach%d.png", user().teamInfo.getClub()));
}

ControlButton* TeensPage::addAction(std::string_view key, const Tap& tap) {
  ControlButton* button = add(GmControl::createTextButton(key, tap), Vec{width() / 2, barButtonY()}, 2);
  return button;
}

void TeensPage::addRules(int rule) { add(CommonRulePop::button(rule), Vec{560, barButtonY()}, 2); }

Widget* TeensPage::swelling(Widget* entry) {
  // The button's own zoom is turned off, as swell() sets the scale itself.
  if (auto* button = as<Button>(entry)) button->setZooms(false);
  entry->onTouch(this, &TeensPage::swell);
  return entry;
}

void TeensPage::swell(Widget* entry, TouchEvent event) {
  // Moves keep the current size; whatever else follows the first touch brings it back to 1.
  if (event != TouchEvent::Moved) entry->setScale(event == TouchEvent::Began ? 1.05f : 1);
}

void TeensPage::open(const Ref<Layer>& screen) { LayerController::getInstance()->pushSubLayer(screen); }

void TeensPage::lookAside(const Ref<Layer>& screen) {
  // The time is noted before leaving, and isStale() uses it up on the way back.
  lookedAside_.note();
  open(screen);
}
