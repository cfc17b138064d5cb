/*
 * Gives activity panels their common life cycle and furniture. Entering the stage asks for the
 * panel's data through requestInfo(), and leaving it removes the pop that was kept. The add
 * functions place each widget by the area or the back bar and return it, so that a panel can
 * adjust it afterwards.
 */
#include "Scenes/Activity/ActivityPanel.h"

#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/BashenTimer.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

constexpr int kBarButtons = -100;  // before the back bar, behind the pops

}  // namespace

void ActivityPanel::onEnter() {
  HubPage::onEnter();
  requestInfo();
}

void ActivityPanel::onExit() {
  keepPop(nullptr);
  HubPage::onExit();
}

float ActivityPanel::areaBottom() const { return LayoutHelp::getInstance()->getMidLayoutBottom(); }

Vec ActivityPanel::inBar(float x) const { return {x, LayoutHelp::getInstance()->getOffsetBottom() + 32}; }

ImageView* ActivityPanel::addBackground(std::string_view picture) {
  // The picture's upper edge lies 2 units above top(), under the strip, and its first 157 rows are
  // left out.
  constexpr float kHidden = 157, kUnderStrip = 2;
  auto* ground = add(make<ImageView>(picture), Vec{width() / 2, top() + kUnderStrip - areaHeight() / 2}, -1);
  ground->setPart({0, kHidden, 640, areaHeight()});
  return ground;
}

BashenTimer* ActivityPanel::addCountdown(Vec place) {
  auto* timer = add(make<BashenTimer>(), place, 1);
  timer->setName("countdown");
  return timer;
}

ControlButton* ActivityPanel::addRuleButton(Tap tap) {
  auto* button = add(GmControl::createImageButton("btn_text_gz.png", tap), inBar(560));
  button->setName("rules");
  button->setTouchPriority(kBarButtons);
  return button;
}

ControlButton* ActivityPanel::addRechargeButton() {
  auto* button = add(GmControl::createTextButton("torecharge", {this, &ActivityPanel::goToRecharge}), inBar(320));
  button->setTouchPriority(kBarButtons);
  return button;
}

void ActivityPanel::goToRecharge() {
  constexpr int kRechargePage = 27;
  notifications::post("bottommenu", kRechargePage);
}

// The goods are booked even when no pop follows; an empty list shows none.
void ActivityPanel::gain(const GoodsList& goods) {
  gainGoods(goods);
  if (!goods.empty()) PropertyPop::show(goods);
}

// The weak reference yields null once a pop is gone, so nothing is removed twice. Don't pass the
// pop already held: it would be removed.
void ActivityPanel::keepPop(Node* pop) {
  if (Node* before = pop_.get()) before->remove();
  pop_ = pop;
}
