/*
 * Computes the middle area of the screen from the window's size, the fixed bars and the offsets
 * for a cut-out, with placeMiddle() deriving all its measures from one height.
 */
#include "Util/Helpers/LayoutHelp.h"

#include "engine/base/single.h"
#include "engine/scene/stage.h"

namespace {

constexpr float kMenu = 80, kTopBar = 35, kCutOutTop = 75, kCutOutBottom = 60;

}  // namespace

LayoutHelp* LayoutHelp::getInstance() { return single<LayoutHelp>(); }

void LayoutHelp::initLayout() {
  winSize_ = stage::window();
  placeMiddle(winSize_.height - kMenu - kTopBar);
}

void LayoutHelp::setAuditFlag(int flag) {
  if (flag != 1) return;
  float height = winSize_.height - kMenu;
  if (notchScreen) {
    height -= kCutOutTop + kCutOutBottom;
    offsetTop_ = kCutOutTop;
    offsetBottom_ = kCutOutBottom;
  }
  placeMiddle(height);
}

void LayoutHelp::setAndroidNotch() {
  if (offsetTop_ <= 0) notchFlag_ = 0;
  // The top bar takes room only while the notch flag is not positive, and the flag is cleared if
  // there is no top offset.
  placeMiddle(winSize_.height - kMenu - offsetTop_ - offsetBottom_ - (notchFlag_ > 0 ? 0 : kTopBar));
}

void LayoutHelp::placeMiddle(float height) {
  midLayoutSize_ = {winSize_.width, height};
  // For a height of 1021 and no bottom offset the centre is at 590.5, the bottom at 80 and the top
  // at 1101.
  midCenterPoint_ = {winSize_.width * 0.5f, offsetBottom_ + kMenu + height * 0.5f};
  midLayoutTop_ = midCenterPoint_.y + height * 0.5f;
  midLayoutBottom_ = midCenterPoint_.y - height * 0.5f;
}
