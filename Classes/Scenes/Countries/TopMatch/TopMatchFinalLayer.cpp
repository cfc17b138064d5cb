/*
 * Switches between the pages of the later stages. A page asks for another one by posting its
 * number; the number is checked, the old page leaves the stage and the new one enters. Pages are
 * made on first use.
 */
#include "Scenes/Countries/TopMatch/TopMatchFinalLayer.h"

#include <algorithm>

#include "Control/Doors.h"
#include "Scenes/Countries/TopMatch/TopMatchJueSaiLayer.h"
#include "Scenes/Countries/TopMatch/TopMatchTaoTaiLayer.h"
#include "Scenes/Countries/TopMatch/TopMatchXiaoZuLayer.h"

namespace {

const Door laterStages{"TopMatchFinalLayer", [](int page) { return make<TopMatchFinalLayer>(page); }};

Ref<Layer> makePage(int page) {
  if (page == TopMatchFinalLayer::Groups) return make<TopMatchXiaoZuLayer>();
  if (page == TopMatchFinalLayer::KnockOut) return make<TopMatchTaoTaiLayer>();
  return make<TopMatchJueSaiLayer>();
}

}  // namespace

bool TopMatchFinalLayer::init() {
  add(make<Sprite>("worldCup_bg.jpg"), size().middle(), -1);
  addBackBar(*this, 0);
  enterLogic();
  return true;
}

void TopMatchFinalLayer::onEnter() {
  SubLayer::onEnter();
  observe(kGoTo, &TopMatchFinalLayer::matchStatusCallback);
}

void TopMatchFinalLayer::matchStatusCallback(Object* page) {
  // A notification without a number leaves the current page as it is.
  const auto* number = as<Box<int>>(page);
  if (!number) return;
  matchStatus_ = number->value;
  enterLogic();
}

void TopMatchFinalLayer::enterLogic() {
  if (matchStatus_ < 0 || matchStatus_ > Final) return;
  // 0 becomes 1 here, so page - 1 stays within 0 to 2.
  const int page = std::max<int>(matchStatus_, Groups);
  // The removed pages are still held by pages_, so a page keeps its state until it is shown again.
  for (const Ref<Layer>& other : pages_)
    if (other) other->remove();
  Ref<Layer>& shown = pages_[page - 1];
  if (!shown) shown = makePage(page);
  add(shown);
}
