/*
 * Scrolls by moving a content node inside the view; the offset is simply that node's position. A
 * touch goes through press(), touchMoved() and lift(), and becomes either a drag or a tap. The
 * scheduled step() has two tasks: it measures the speed while the finger is down and moves the
 * content during a glide. Drags and glides both go through moveTo(), which tells the scroll
 * handler.
 */
#include "engine/ui/table.h"

OffsetScroll::OffsetScroll(Size view, Ref<Node> content) {
  Layer::setSize(view);
  // Other methods use content_ without checking it, so an empty node stands in if none is given.
  // setContent() ignores null for the same reason.
  setContent(content ? std::move(content) : make<Node>());
  takeTouches();
}

void OffsetScroll::setContent(Ref<Node> content) {
  if (!content || content == content_) return;
  if (content_) content_->remove();
  content_ = content.get();
  content->setAnchor(0, 0);
  Layer::addChild(content);
}

void OffsetScroll::addChild(const Ref<Node>& child) { content_->add(child); }

void OffsetScroll::setContentSize(Size size) { content_->setSize(size); }
Size OffsetScroll::contentSize() const { return content_->size(); }
Vec OffsetScroll::offset() const { return content_->position(); }

// In a view 300 high, content of 500 moves between -200, where its top is visible, and 0. For
// content of 100 both limits are 200, which holds it at the top.
Vec OffsetScroll::minOffset() const {
  return {std::min(0.0f, width() - content_->width()), height() - content_->height()};
}

// Content that is shorter than the view is at the top of it.
Vec OffsetScroll::maxOffset() const { return {0, std::max(0.0f, height() - content_->height())}; }

// The offset isn't limited to the range.
void OffsetScroll::setOffset(Vec offset, float seconds) { glide(offset, seconds); }

void OffsetScroll::stopScrolling() { motion_.stop(); }

void OffsetScroll::moveTo(Vec offset) {
  content_->setPosition(offset);
  moved();
}

void OffsetScroll::moved() { scroll_(this); }

void OffsetScroll::glide(Vec offset, float seconds) {
  if (seconds <= 0) {
    motion_.stop();
    return moveTo(offset);
  }
  // Starts from the current place, so a new glide takes over from a running one without a jump.
  motion_.glide(this->offset(), offset, seconds);
  schedule(&OffsetScroll::step);
}

void OffsetScroll::step(float seconds) {
  // The scroll handler may release the view in the middle of a step.
  const Ref<OffsetScroll> held(this);
  // With neither a glide nor a finger there is nothing left to do, and the step takes itself off
  // the schedule.
  if (!motion_.isGliding()) return down_ ? motion_.tick(seconds) : unschedule(&OffsetScroll::step);
  moveTo(motion_.step(seconds));
  if (motion_.isGliding() || !bounces_) return;
  const Vec place = offset(), inside = Motion::within(place, minOffset(), maxOffset());
  // Only a release sets ranOut_, so a glide started by code alone isn't corrected. Passing the
  // same place twice gives restTime() no distance, and so its shortest duration.
  if (ranOut_ && inside != place) glide(inside, motion_.restTime(place, place));
  ranOut_ = false;
}

bool OffsetScroll::press(Vec place) {
  if (!isShown() || !contains(place) || !visibleWindow().contains(place)) return false;
  motion_.press();
  down_ = true, dragging_ = false;
  schedule(&OffsetScroll::step);
  return true;
}

bool OffsetScroll::touchBegan(const Touch& touch) {
  if (!press(touch.now)) return false;
  touchedAt(content_->toOwn(touch.now), true);
  return true;
}

bool OffsetScroll::isAlong(const Touch& touch) const {
  return motion_.isDrag(direction_, toOwn(touch.now) - toOwn(touch.start));
}

// A view that takes no touches itself is only moved by code.
bool OffsetScroll::takesOver(const Touch& touch) {
  if (!takesTouches() || !isAlong(touch)) return false;
  // If the touch began elsewhere, it is pressed here at its starting point and counts as a drag at
  // once, so touchMoved() doesn't test the distance again.
  if (!down_) dragging_ = press(touch.start);
  return down_;
}

void OffsetScroll::touchMoved(const Touch& touch) {
  if (!down_) return;
  const Ref<OffsetScroll> held(this);
  if (!dragging_) {
    if (!isAlong(touch)) return;
    dragging_ = true;
    // Ends the touch on the content as soon as the drag begins; after a drag, lift() reports
    // neither an end nor a tap.
    touchedAt(content_->toOwn(touch.start), false);
  }
  const Vec delta = Motion::along(direction_, toOwn(touch.now) - toOwn(touch.previous));
  motion_.follow(delta);
  moveTo(Motion::dragged(offset(), delta, minOffset(), maxOffset(), bounces_));
}

void OffsetScroll::lift(const Touch& touch, bool mayTap) {
  if (!down_) return;
  const Ref<OffsetScroll> held(this);
  const bool wasDrag = dragging_;
  // Cleared before any handler runs, so the view no longer counts as touched then.
  down_ = dragging_ = false;
  if (wasDrag) {
    const Vec place = offset(), rest = Motion::rest(place, motion_.speed(), minOffset(), maxOffset(), bounces_);
    ranOut_ = true;
    if (rest != place) glide(rest, motion_.restTime(place, rest));
    return;
  }
  touchedAt(content_->toOwn(touch.now), false);
  // A tap needs the finger to be still within the view.
  if (mayTap && contains(touch.now)) tapped(content_->toOwn(touch.now));
}

void OffsetScroll::touchEnded(const Touch& touch) { lift(touch, true); }
void OffsetScroll::touchCancelled(const Touch& touch) { lift(touch, false); }
