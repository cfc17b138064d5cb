#include "Control/TapItem.h"

#include "engine/scene/taps.h"

void TapItem::setHabits(const Habits& habits) {
  habits_ = habits;
  if (takesTouches())
    takeTouches(habits.priority, habits.swallows);
  else
    setTouchPriority(habits.priority);
}

void TapItem::setSwallows(bool swallows) {
  setHabits({touchPriority(), swallows, habits_.refusesHidden, habits_.needsHandler});
}

void TapItem::setSelectorWithTarget(const Handler& handler) {
  tap_ = handler;
  if (handler || habits_.needsHandler) setTouchEnabled(bool(handler));
}

void TapItem::setTouchEnabled(bool enabled) {
  if (enabled == takesTouches()) return;
  if (enabled)
    takeTouches(touchPriority(), habits_.swallows);
  else
    refuseTouches();
}

bool TapItem::isTouchInside(Vec world) const { return contains(world) && visibleWindow().contains(world); }

bool TapItem::touchBegan(const Touch& touch) {
  if (!isTouchInside(touch.now) || (habits_.refusesHidden && !isShown())) return false;
  taps::beganOn(*this);
  return true;
}

void TapItem::touchEnded(const Touch& touch) {
  if (isTouchInside(touch.now) && isShown()) tapped();
}

void TapItem::tapped() { tap_(this); }
