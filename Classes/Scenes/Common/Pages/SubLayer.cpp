/*
 * Builds the frame of a screen: background, title and back bar. The background lies at depth -2,
 * so that content at 0 covers it.
 */
#include "Scenes/Common/Pages/SubLayer.h"

#include "Control/LayerController.h"
#include "Util/Helpers/LayoutHelp.h"

void SubLayer::leftItemCb(Object*) { LayerController::getInstance()->popSubLayer(); }

void SubLayer::setUp(std::string_view background, std::string_view titleKey, const PageFrame& frame) {
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float middle = width() / 2;
  if (!background.empty()) {
    auto* ground = add(make<Sprite>(background), Vec{middle, height() / 2}, -2);
    if (frame.ground == PageFrame::InMiddleArea) ground->setPosition(area.getMidCenterPoint());
    // The picture hangs from the window's upper edge, so a height that doesn't fit shows at its
    // lower end.
    if (frame.ground == PageFrame::UnderUpperEdge) {
      ground->setAnchor(0.5f, 1);
      ground->setY(height());
    }
  }
  // The plain title is centred in the 68 that top() leaves free: 34 above top() is 34 below the
  // upper edge.
  if (frame.strip)
    addTitleStrip(titleKey);
  else
    add(GmControl::createTitle(titleKey), Vec{middle, top() + 34}, frame.z.value_or(0));
  addBackBar(*this, frame.z.value_or(-1));
}

ImageView* SubLayer::addTitleStrip(std::string_view titleKey) {
  ImageView* strip = add(GmControl::createUITitle(titleKey));
  strip->setPosition(width() / 2, LayoutHelp::getInstance()->getMidLayoutTop() - strip->height() / 2);
  return strip;
}
