/*
 * Moves items along a track and lets them come to rest with one in front. The whole state of the
 * track is one distance, turned_; moveTo() derives place, scale and z of each item from it. Drags
 * change turned_ directly, while taps, swipes and arrows set goal_, which glideOn() approaches at
 * each frame until it calls onRest. goal_ is set only while a glide is running, and a new touch
 * ends the glide.
 */
#include "Scenes/Common/Pages/Carousel.h"

#include <cmath>

#include "Control/TouchLevel.h"
#include "engine/base/clock.h"
#include "engine/base/whole.h"

namespace {

constexpr float kDragFrom = 20, kSwipeFrom = 10;
constexpr float kFlickMilliseconds = 55;  // a flick moves the track as far as the finger would move in this time

}  // namespace

Carousel::Carousel(const CarouselKind& kind) : kind_(kind) { takeTouches(touchlevel::kDrags, false); }

void Carousel::setItems(std::vector<Ref<Node>> items, size_t front) {
  for (const Ref<Node>& item : items_) item->remove();
  items_ = std::move(items);
  goal_.reset();
  unschedule(&Carousel::glideOn);
  if (items_.empty()) return;
  // Along the track, an ellipse counts 2 * radii.x for its front half and as much for its rear
  // half. A half width of 280 with 8 items gives steps of 140.
  step_ = kind_.track == CarouselKind::Ellipse ? 4 * kind_.radii.x / static_cast<float>(count()) : kind_.step;
  for (const Ref<Node>& item : items_) add(item);
  moveTo(step_ * static_cast<float>(std::min(front, count() - 1)));
}

size_t Carousel::front() const { return itemAt(nearestPlace()); }

size_t Carousel::goal() const { return itemAt(goal_ ? std::round(*goal_ / step_) : nearestPlace()); }

size_t Carousel::itemAt(float place) const {
  if (items_.empty()) return 0;
  const auto places = static_cast<long long>(place), all = static_cast<long long>(count());
  // The second remainder brings negative places into range: with 5 items, place -1 gives (-1 + 5)
  // % 5 = 4.
  return static_cast<size_t>((places % all + all) % all);
}

float Carousel::nearestPlace() const { return std::floor(turned_ / step_ + 0.5f); }

// On a closed track, an item that leaves on the left comes back on the right.
float Carousel::fromFront(size_t index) const {
  const float along = step_ * static_cast<float>(index) - turned_;
  if (kind_.track == CarouselKind::Row) return along;
  // An item may be less than "left" to the left of the front. Five ring items at step 100 lie
  // between -200 (excluded) and 300, so item 4 moves from 400 to -100. With two items, half the
  // length keeps the other one on the right.
  float left = kind_.track == CarouselKind::Ring && count() > 2 ? 2 * step_ : length() / 2;
  if (kind_.balanced) left = step_ * (static_cast<float>(count() / 2) + 0.5f);
  return along - length() * (std::ceil((along + left) / length()) - 1);
}

Vec Carousel::placeAt(float along) const {
  if (kind_.track != CarouselKind::Ellipse) return {along, 0};
  const auto [across, deep] = kind_.radii;
  const bool behind = std::abs(along) > across;
  // Past the side of the ellipse, x runs back towards the middle: with a half width of 280, 420
  // along the track gives x = 560 - 420 = 140, on the rear half.
  const float x = behind ? std::copysign(2 * across, along) - along : along;
  const float y = deep * std::sqrt(std::max(0.0f, 1 - x * x / (across * across)));
  return {x, behind ? y : -y};
}

void Carousel::moveTo(float turned) {
  turned_ = kind_.track == CarouselKind::Row ? std::clamp(turned, 0.0f, length() - step_) : turned;
  for (size_t index = 0; index < count(); ++index) {
    const float along = fromFront(index), away = std::min(1.0f, std::abs(along) / kind_.reach);
    items_[index]->setPosition(placeAt(along));
    items_[index]->setScale(kind_.largest + (kind_.smallest - kind_.largest) * away);
    // Items nearer to the front cover those further away, and tapAt() relies on this order.
    items_[index]->setZ(-static_cast<int>(std::abs(along)));
  }
  onMove(front());
}

void Carousel::glideTo(size_t index) {
  // Counts from where the item is shown now, so the goal may lie below 0 or past the last item;
  // itemAt() wraps it round.
  if (index < count()) glideToPlace(std::round((turned_ + fromFront(index)) / step_));
}

void Carousel::turn(int places) {
  // Starts from the goal of a running glide, so that quick taps on an arrow add up.
  if (!items_.empty()) glideToPlace((goal_ ? std::round(*goal_ / step_) : nearestPlace()) + static_cast<float>(places));
}

void Carousel::glideToPlace(float places) {
  if (kind_.track == CarouselKind::Row) places = std::clamp(places, 0.0f, static_cast<float>(count() - 1));
  goal_ = places * step_;
  schedule(&Carousel::glideOn);
}

void Carousel::glideOn(float seconds) {
  // The power makes the speed independent of the frame rate: at a glide of 1/3, a distance of 90
  // shrinks to 60 after 1/60 second and to 40 after 1/30.
  const float rest = (*goal_ - turned_) * std::pow(1 - kind_.glide, seconds * 60);
  if (std::abs(rest) >= 1) return moveTo(*goal_ - rest);
  moveTo(*goal_);
  // The glide is fully ended before onRest, so that the callback can start a new one.
  goal_.reset();
  unschedule(&Carousel::glideOn);
  onRest(front());
}

bool Carousel::touchBegan(const Touch& touch) {
  const Rect area{kind_.areaAt.x - kind_.area.width / 2, kind_.areaAt.y - kind_.area.height / 2, kind_.area.width,
                  kind_.area.height};
  if (items_.empty() || !isShown() || !area.contains(toOwn(touch.now))) return false;
  pressedAt_ = wallClock::milliseconds();
  dragging_ = false;
  // Remembered because a touch without a drag must also finish the stopped glide, or the track
  // would rest between two items.
  interrupted_ = goal_.has_value();
  goal_.reset();
  unschedule(&Carousel::glideOn);
  return true;
}

void Carousel::touchMoved(const Touch& touch) {
  const Vec delta = toOwn(touch.now) - toOwn(touch.start);
  dragging_ |= std::hypot(delta.x, delta.y) > kDragFrom;
  if (dragging_ && !items_.empty()) moveTo(turned_ - (toOwn(touch.now).x - toOwn(touch.previous).x));
}

int Carousel::flickedPlaces(float delta) const {
  const auto milliseconds = static_cast<float>(std::max(1LL, wallClock::milliseconds() - pressedAt_));
  // At step 140, 60 units in 110 ms make 30 units in the flick time, rounded up to 1 item; 300
  // units in 50 ms make 330, so 3 items.
  const auto places = toWhole(std::ceil(std::abs(delta) / milliseconds * kFlickMilliseconds / step_));
  return delta > 0 ? -places : places;
}

void Carousel::touchEnded(const Touch& touch) {
  const float delta = toOwn(touch.now).x - toOwn(touch.start).x;
  const bool tapped = !dragging_ && std::abs(delta) < kSwipeFrom;
  if (std::abs(delta) >= kSwipeFrom)
    turn(kind_.flicks ? flickedPlaces(delta) : 0);
  else if (dragging_ || interrupted_)
    turn(0);
  dragging_ = false;
  if (tapped) tapAt(touch.now);
}

void Carousel::touchCancelled(const Touch&) {
  if (dragging_ || interrupted_) turn(0);
  dragging_ = false;
}

void Carousel::tapAt(Vec world) {
  std::optional<size_t> top;
  // At equal z the later item wins.
  for (size_t index = 0; index < count(); ++index)
    if (items_[index]->isVisible() && items_[index]->contains(world) && (!top || item(index).z() >= item(*top).z()))
      top = index;
  if (top && onTap)
    onTap(*top);
  else if (top)
    glideTo(*top);
}
