/*
 * Builds the back bar and leads both a tap and the back key to the delegate. The key sends the
 * button's own touch event, so both go through leftItemClickCb().
 */
#include "Scenes/Common/Pages/BottomPanel.h"

#include "Control/TouchLevel.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/taps.h"

bool BottomPanel::init() {
  setSize(640, 80);
  setAnchor(0.5f, 0.5f);
  // All positions count from the middle of the bar, which is (320, 40).
  add(make<Sprite>("back_panel2.png"), 320, 40 - 34);
  setLeftItem("back_btn_1t.png", "back_btn_2t.png");
  add(make<Sprite>("back_btn_0.png"), Vec{320 - 240, 40 - 2}, 1, 101);
  return true;
}

void BottomPanel::setLeftItem(std::string_view normal, std::string_view pressed, std::string_view disabled) {
  // The old button leaves first, so that the bar never holds two.
  if (left_) left_->remove();
  left_ =
      add(GmControl::createButton(normal, pressed, disabled, {this, &BottomPanel::leftItemClickCb}, touchlevel::kFront),
          320 - 240, 40 - 8);
  left_->setName("back");
  taps::allowDoubleTapsBelow(*left_);  // quick repeated taps count, to go back through several screens
}

bool BottomPanel::backKey() {
  // A hidden or disabled button does not use up the key; false tells the caller that nothing
  // happened here.
  if (!left_->isShown() || !left_->isEnabled()) return false;
  left_->send(ControlEvent::TouchUpInside);
  return true;
}

void BottomPanel::leftItemClickCb(Control* sender) {
  if (delegate_) delegate_->leftItemCb(sender);
}

Vec backBarPlace() { return {320, LayoutHelp::getInstance()->getOffsetBottom() + 40}; }
