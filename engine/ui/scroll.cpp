/*
 * Moves an inner container behind a fixed view, either by code or by a finger, while motion_ works
 * out drags, speeds and glides. The container's position runs from least(), where the top and the
 * right end are in view, to (0, 0), where the bottom and the left end are. A touch goes through
 * begin(), follow() and liftFinger(), whether it arrives at the view itself, through watchChild()
 * or through takesOver(). Glides are advanced by step(), which calls settled() once the content
 * rests inside its range.
 */
#include "engine/ui/scroll.h"

#include "engine/draw/canvas.h"

// The scrolled content. Children outside the view are neither drawn nor touched.
class ScrollView::Inner : public Widget {
 public:
  bool reaches(const Node& child) const override {
    const Size size = child.size();
    if (size.width <= 0 || size.height <= 0) return true;  // a container without a size: its children may be anywhere
    const Rect box = child.box();
    const ScrollView& owner = *static_cast<ScrollView*>(parent());
    const float more = owner.overhang_, x = box.width * more, y = box.height * more;
    // The view in the container's coordinates: at y = -450, a view 300 high covers 450 to 750.
    // With an overhang of 1, a child 100 high at 800 counts as 700 to 900 and is still drawn.
    return Rect{-position().x, -position().y, owner.width(), owner.height()}.intersects(
        {box.x - x, box.y - y, box.width + 2 * x, box.height + 2 * y});
  }
  void visit(Canvas& canvas) override {
    if (!isVisible()) return;
    // A copy, so that a child may add or remove children while it is drawn.
    const std::vector<Ref<Node>> all = children();
    for (const Ref<Node>& child : all)
      if (reaches(*child)) child->visit(canvas);
  }
};

ScrollView::ScrollView() {
  const Ref<Widget> inner(make<Inner>());
  inner_ = inner.get();
  // Calls the base class because addChild() of this class would put the container into itself.
  Panel::addChild(inner);
  setTouchable(true);
}

void ScrollView::addChild(const Ref<Node>& child) { inner_->add(child); }

Vec ScrollView::least() const { return {width() - inner_->width(), height() - inner_->height()}; }

void ScrollView::setSize(Size size) {
  // Measured before the sizes change, since least() depends on them. With content 1000 high and y
  // = -450, a view growing from 300 to 400 moves y to -350, and 250 stay hidden above.
  const float fromTop = inner_->position().y - least().y;
  Panel::setSize(size);
  inner_->setSize(std::max(inner_->width(), size.width), std::max(inner_->height(), size.height));
  inner_->setPosition(Motion::within({inner_->position().x, least().y + fromTop}, least(), {}));
}

void ScrollView::setInnerSize(Size size) {
  const float fromTop = inner_->position().y - least().y;
  inner_->setSize(std::max(size.width, width()), std::max(size.height, height()));
  inner_->setPosition(Motion::within({inner_->position().x, least().y + fromTop}, least(), {}));
}

// ---------------------------------------------------------------- moved by code

float ScrollView::percent() const { return direction_ == Direction::Horizontal ? percents().x : percents().y; }

Vec ScrollView::percents() const {
  const Vec place = innerPosition(), d = least();
  // The y axis points up, so the share is counted from the top: with d.y = -700 and y = -525 it is
  // 25. An axis on which everything fits gives 0, which also avoids a division by zero.
  return {d.x < 0 ? place.x * 100 / d.x : 0, d.y < 0 ? (place.y - d.y) * 100 / -d.y : 0};
}

void ScrollView::scrollTo(float percent, float seconds, bool eased) {
  layOut();
  const Vec place = inner_->position(), d = least();
  const float share = std::clamp(percent, 0.0f, 100.0f) / 100;
  if (direction_ == Direction::Horizontal) {
    if (d.x < 0) glide({d.x * share, place.y}, seconds, eased);
  } else if (d.y < 0) {
    glide({place.x, d.y * (1 - share)}, seconds, eased);
  }
}

void ScrollView::scrollTo(Vec percents, float seconds, bool eased) {
  layOut();
  const Vec d = least(), share = Motion::within(percents, {0, 0}, {100, 100}) * 0.01f;
  if (d.x < 0 || d.y < 0) glide({d.x * share.x, d.y * (1 - share.y)}, seconds, eased);
}

void ScrollView::setInnerPosition(Vec place) {
  layOut();
  // A running glide would otherwise overwrite the new place at its next step.
  motion_.stop();
  moveInner(place);
}

void ScrollView::stopScrolling() { motion_.stop(); }

void ScrollView::moveInner(Vec place) {
  if (place == inner_->position()) return;
  inner_->setPosition(place);
  scroll_(this, Event::Scrolling);
}

void ScrollView::glide(Vec place, float seconds, bool eased) {
  // A jump does not pass through step(), so settled() is not called for it.
  if (seconds <= 0) {
    motion_.stop();
    return moveInner(place);
  }
  motion_.glide(inner_->position(), place, seconds, eased);
  schedule(&ScrollView::step);
}

void ScrollView::step(float seconds) {
  // Handlers called below may let go of the view; this reference keeps it alive until the function
  // ends.
  const Ref<ScrollView> held(this);
  if (!motion_.isGliding()) return down_ ? motion_.tick(seconds) : unschedule(&ScrollView::step);
  moveInner(motion_.step(seconds));
  // Asked again after the move, because the handler of scroll_ may have started another glide.
  if (motion_.isGliding()) return;
  const Vec place = inner_->position(), inside = Motion::within(place, least(), {});
  // A glide may end outside the range. It is then followed by one back to the edge, and settled()
  // waits for the end of that one.
  if (inside == place) return settled();
  glide(inside, motion_.restTime(place, place), true);
  if (place.y < least().y) scroll_(this, Event::BounceTop);
  if (place.y > 0) scroll_(this, Event::BounceBottom);
  if (place.x > 0) scroll_(this, Event::BounceLeft);
  if (place.x < least().x) scroll_(this, Event::BounceRight);
}

// ---------------------------------------------------------------- moved by the finger

void ScrollView::begin() {
  layOut();
  motion_.press();
  grabbed();
  down_ = true, dragging_ = false;
  if (scrolls_) schedule(&ScrollView::step);
}

bool ScrollView::isAlong(const Touch& touch) const {
  // Measured from the start of the touch, not from the last movement, so slow drags count too.
  return scrolls_ && motion_.isDrag(direction_, toOwn(touch.now) - toOwn(touch.start));
}

void ScrollView::follow(const Touch& touch) {
  const Vec delta = Motion::along(direction_, toOwn(touch.now) - toOwn(touch.previous));
  motion_.follow(delta);
  moveInner(Motion::dragged(inner_->position(), delta, least(), {}, bounces_));
}

Vec ScrollView::restingPlace(Vec place, Vec speed) { return Motion::rest(place, speed, least(), {}, bounces_); }

bool ScrollView::mayRestAt(Vec place) const { return Motion::within(place, least(), {}) == place; }

void ScrollView::liftFinger() {
  // Makes a second call for the same touch do nothing.
  if (!down_) return;
  down_ = false;
  // A plain tap leaves resting content alone, but content caught outside its range must still
  // glide back.
  if (!dragging_ && mayRestAt(inner_->position())) return;
  dragging_ = false;
  const Vec place = inner_->position(), rest = restingPlace(place, motion_.speed());
  // Even without a distance to cover there is a very short glide, because settled() is called from
  // step().
  glide(rest, rest == place ? 0.001f : motion_.restTime(place, rest), true);
}

void ScrollView::pressed(const Touch& touch) {
  begin();
  Panel::pressed(touch);
}

void ScrollView::dragged(const Touch& touch) {
  const Ref<ScrollView> held(this);
  if (!dragging_) dragging_ = down_ && isAlong(touch);
  if (dragging_) follow(touch);
  Panel::dragged(touch);
}

void ScrollView::released(const Touch& touch, bool inside) {
  const Ref<ScrollView> held(this);
  // Kept because liftFinger() clears dragging_. After a drag, Panel::released() is left out and
  // only the touch event is reported.
  const bool wasDrag = dragging_;
  liftFinger();
  if (wasDrag)
    reportTouch(inside ? TouchEvent::Ended : TouchEvent::Cancelled);
  else
    Panel::released(touch, inside);
}

void ScrollView::cancelledTouch(const Touch& touch) {
  const Ref<ScrollView> held(this);
  liftFinger();
  Panel::cancelledTouch(touch);
}

bool ScrollView::takesOver(const Touch& touch) {
  if (down_ || !isAlong(touch) || !isShown() || !hit(touch.start)) return false;
  begin();
  // Set after begin(), which clears it.
  return dragging_ = true;
}

void ScrollView::onExit() {
  touches::remove(*this);
  // A touch cut off here gets no release, and a down_ left set would make takesOver() refuse later
  // touches.
  down_ = dragging_ = false;
  Panel::onExit();
}

bool ScrollView::watchChild(const Touch& touch, TouchEvent event, Widget& child) {
  const Ref<ScrollView> held(this);
  if (event == TouchEvent::Began) {
    begin();
  } else if (event == TouchEvent::Moved) {
    // A child that is being dragged itself keeps its touch. Otherwise true tells the caller that
    // the view has begun a drag, and this movement is not reported.
    if (down_ && !child.isDragging() && isAlong(touch)) return dragging_ = true;
  } else {
    liftFinger();
  }
  reportTouch(event);
  return false;
}
