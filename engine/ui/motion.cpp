/*
 * Calculates how a scrolling area moves, while its owner keeps the position and applies the
 * results. During a touch, follow() collects the finger's movement and tick() turns it into a
 * smoothed speed once a frame. On release, rest() picks the destination from that speed and
 * restTime() the duration; glide() and repeated step() calls then lead there.
 */
#include "engine/ui/motion.h"

#include <cmath>

namespace {

constexpr float kRun = 0.35f;  // seconds; a released area glides as far as it would in this time without slowing down
constexpr float kLargestSpeed = 4000;  // points per second
constexpr float kOvershoot = 60;
constexpr float kReturn = 0.25f;  // seconds for the movement back from beyond an end

// An area already beyond an end goes back to that end, whatever its speed. Otherwise a fifth of
// the excess is kept, up to kOvershoot: with a range of -500 to 0, place -400 and speed -1000, the
// wanted place is -750 and the result -550.
float restAxis(float place, float speed, float least, float most, bool bounces) {
  if (place < least || place > most) return std::clamp(place, least, most);
  const float wanted = place + speed * kRun;
  if (!bounces) return std::clamp(wanted, least, most);
  if (wanted < least) return std::max(wanted, least - std::min(kOvershoot, (least - wanted) * 0.2f));
  if (wanted > most) return std::min(wanted, most + std::min(kOvershoot, (wanted - most) * 0.2f));
  return wanted;
}

float draggedAxis(float place, float delta, float least, float most, bool bounces) {
  const float next = place + delta;
  if (next >= least && next <= most) return next;
  // The whole step is halved, even the part still within range: from -5 with an end at 0, a step
  // of 10 leads to 0.
  return bounces ? place + delta / 2 : std::clamp(next, least, most);
}

}  // namespace

void Motion::press() {
  gliding_ = false;
  speed_ = movement_ = {};
}

void Motion::follow(Vec delta) { movement_ = movement_ + delta; }

void Motion::tick(float seconds) {
  // Without time there is no speed to measure, and the division would fail. The movement waits for
  // the next tick.
  if (seconds <= 0) return;
  const Vec now = movement_ * (1 / seconds);
  movement_ = {};
  // The newest frame counts for 60%. A steady 1000 is measured as 600, 840, 936; once the finger
  // rests, the speed fades just as fast.
  speed_ = speed_ * 0.4f + now * 0.6f;
  speed_ = within(speed_, {-kLargestSpeed, -kLargestSpeed}, {kLargestSpeed, kLargestSpeed});
}

void Motion::glide(Vec from, Vec to, float seconds, bool eased) {
  from_ = from, to_ = to, time_ = 0, seconds_ = seconds, eased_ = eased, gliding_ = true;
}

Vec Motion::step(float seconds) {
  time_ += seconds;
  // Returns the exact target without rounding, and keeps a duration of 0 away from the division
  // below.
  if (time_ >= seconds_) {
    gliding_ = false;
    return to_;
  }
  const float left = 1 - time_ / seconds_;
  // The cube makes the start fast and the end slow: after half the time, 0.875 of the way is done.
  return from_ + (to_ - from_) * (eased_ ? 1 - left * left * left : 1 - left);
}

Vec Motion::within(Vec place, Vec least, Vec most) {
  // If the range is reversed, std::clamp would be undefined, so the upper bound is raised and the
  // lower one wins.
  return {std::clamp(place.x, least.x, std::max(least.x, most.x)),
          std::clamp(place.y, least.y, std::max(least.y, most.y))};
}

Vec Motion::along(ScrollDirection direction, Vec delta) {
  // Relies on the enum's values being bits: 1 for vertical, 2 for horizontal, 3 for both.
  const int ways = static_cast<int>(direction);
  return {ways & 2 ? delta.x : 0, ways & 1 ? delta.y : 0};
}

bool Motion::isDrag(ScrollDirection direction, Vec travelled) const {
  if (hasCards_) return std::hypot(travelled.x, travelled.y) > kCardDragStart;
  const Vec delta = along(direction, travelled);
  return std::abs(delta.x) > kDragStart || std::abs(delta.y) > kDragStart;
}

Vec Motion::rest(Vec place, Vec speed, Vec least, Vec most, bool bounces) {
  return {restAxis(place.x, speed.x, least.x, most.x, bounces), restAxis(place.y, speed.y, least.y, most.y, bounces)};
}

Vec Motion::dragged(Vec place, Vec delta, Vec least, Vec most, bool bounces) {
  return {draggedAxis(place.x, delta.x, least.x, most.x, bounces),
          draggedAxis(place.y, delta.y, least.y, most.y, bounces)};
}

// An eased movement starts at three times its average speed. This duration makes it start at the finger's speed.
float Motion::restTime(Vec from, Vec to) const {
  // 100 points at a speed of 1000 take 0.3 seconds. A distance of 0 gives kReturn.
  const float distance = std::hypot(to.x - from.x, to.y - from.y), speed = std::hypot(speed_.x, speed_.y);
  return speed > 1 ? std::clamp(3 * distance / speed, kReturn, 3 * kRun) : kReturn;
}
