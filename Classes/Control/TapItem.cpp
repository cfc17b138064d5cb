/*
 * Connects a sprite to the touch system and calls the handler when a touch both begins and ends on
 * its visible part. options_ holds the settings even while the item takes no touches.
 */
#include "Control/TapItem.h"

#include "engine/scene/taps.h"

void TapItem::setTouchOptions(const TouchOptions& options) {
  options_ = options;
  // An item that already takes touches is registered again with the new values. Otherwise
  // swallowing waits in options_ until setTouchEnabled(true).
  if (takesTouches())
    takeTouches(options.priority, options.swallows);
  else
    setTouchPriority(options.priority);
}

void TapItem::setSwallows(bool swallows) {
  setTouchOptions({touchPriority(), swallows, options_.refusesHidden, options_.needsHandler});
}

void TapItem::setSelectorWithTarget(const Handler& handler) {
  tap_ = handler;
  // Removing the handler leaves touches on unless needsHandler is set.
  if (handler || options_.needsHandler) setTouchEnabled(bool(handler));
}

void TapItem::setTouchEnabled(bool enabled) {
  if (enabled == takesTouches()) return;
  if (enabled)
    takeTouches(touchPriority(), options_.swallows);
  else
    refuseTouches();
}

bool TapItem::isTouchInside(Vec world) const { return contains(world) && visibleWindow().contains(world); }

bool TapItem::touchBegan(const Touch& touch) {
  if (!isTouchInside(touch.now) || (options_.refusesHidden && !isShown())) return false;
  taps::beganOn(*this);
  return true;
}

void TapItem::touchEnded(const Touch& touch) {
  if (isTouchInside(touch.now) && isShown()) tapped();
}

void TapItem::tapped() { tap_(this); }
