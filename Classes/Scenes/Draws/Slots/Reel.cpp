/*
 * Turns a strip by moving the visible part towards offset 0 and then back to the ring's end. A
 * reel with a rush first runs at a fixed pace until its target is near; then step speeds up, holds
 * the top speed until stop was called, slows down and creeps to the target.
 */
#include "Scenes/Draws/Slots/Reel.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr float kStep = 1 / 60.0f;

}  // namespace

Reel::Reel(const ReelKind& kind) : kind_(kind), strip_(add(make<Sprite>(kind.strip))) { reset(); }

void Reel::show(float offset) {
  offset_ = offset;
  strip_->setPart({0, offset, kind_.window.width, kind_.window.height});
}

void Reel::moveOn(float delta) { show(offset_ > delta ? offset_ - delta : kind_.ring); }

void Reel::start(float topSpeed) {
  turning_ = speedsUp_ = true;
  stops_ = false;
  speed_ = 0;
  topSpeed_ = topSpeed;
  if (kind_.rush > 0)
    schedule(&Reel::rush, kStep);
  else
    schedule(&Reel::step, kStep);
}

void Reel::stop(float offset) {
  stops_ = true;
  target_ = offset;
}

void Reel::rush() {
  const float delta = offset_ - target_;
  // Offsets fall, so a negative delta means that the target was passed. With a ring of 1480, a
  // delta of -100 leaves 1380 points to go, and the rush goes on.
  if (!stops_ || (delta < 0 && delta > -kind_.inSight) || delta > kind_.inSight) return moveOn(kind_.rush);
  unschedule(&Reel::rush);
  schedule(&Reel::step, kStep);
}

void Reel::step(float seconds) {
  constexpr float kChange = 3, kCreeping = 0.2f, kLongest = 1 / 30.0f;
  // After a long frame, the full change of speed could stop a slow reel, or let it jump over its target.
  const float change = kChange * std::min(seconds, kLongest);
  if (speedsUp_) {
    speed_ += change;
    if (speed_ > topSpeed_) {
      speedsUp_ = !stops_;
      if (speedsUp_) speed_ = topSpeed_;
    }
  } else if (speed_ > kCreeping) {
    speed_ -= change;
  } else if (std::abs(offset_ - target_) <= kind_.tolerance) {
    unschedule(&Reel::step);
    // Cleared before onRest, because SlotMachine::reward asks isTurning there.
    turning_ = false;
    show(target_);
    return onRest();
  }
  moveOn(speed_ * kind_.stride);
}
