/*
 * Lays out a screen between a title and the back bar. top() and bottom() give the edges of the
 * content, and the title, the bar and lists are placed by them. If the middle layout ends at 900
 * and the lower offset is 40, the content reaches from 120 to 832.
 */
#include "Scenes/Common/SubLayer.h"

#include "Control/LayerController.h"
#include "Util/LayoutHelp.h"
#include "engine/ui/layout.h"
#include "engine/ui/scroll.h"

namespace {

constexpr float kTitle = 68, kBar = 80;

}  // namespace

void SubLayer::leftItemCb(Object*) { LayerController::getInstance()->popSubLayer(); }

float SubLayer::top() const { return LayoutHelp::getInstance()->getMidLayoutTop() - kTitle; }
float SubLayer::bottom() const { return LayoutHelp::getInstance()->getOffsetBottom() + kBar; }

void SubLayer::setUp(std::string_view background, std::string_view titleKey) {
  const float middle = width() / 2;
  // The negative orders keep the background, and the bar above it, beneath the content.
  add(make<Sprite>(background), Vec{middle, height() / 2}, -2);
  add(GmControl::createTitle(titleKey), middle, top() + kTitle / 2);
  add(BottomPanel::createWithType(this), Vec{middle, bottom() - kBar / 2}, -1);
}

Widget* SubLayer::addLayout(std::string_view file, Vec place, Vec anchor) {
  Widget* root = add(loadLayout(file), place);
  root->setAnchor(anchor);
  return root;
}

ListView* SubLayer::addList() {
  auto* list = add(make<ListView>(), 0, bottom());
  list->setSize(width(), top() - bottom());
  return list;
}
