#pragma once
#include "engine/draw/sprite.h"

// The strip of a reel: pictures of equal height below each other. The first ones are repeated at the end, so that the
// window is always full. An offset is the distance from the strip's upper edge to the window's.
struct ReelKind {
  const char* strip;
  Size window;
  float ring;         // offset at which the reel continues after it has reached 0
  float first;        // offset that is shown before the first turn
  float stride;       // points per step at speed 1
  float tolerance;    // distance to the target at which the reel comes to rest
  float rush = 0;     // above 0: points per step while the target is further away than inSight
  float inSight = 0;  // distance to the target at which the rush ends
};

// A reel that turns until it is stopped at an offset.
//   reel_->start(1.5f);   // speeds up to 1.5, and keeps turning
//   reel_->stop(193.5f);  // slows down, and comes to rest at this offset
class Reel : public Node {
 public:
  explicit Reel(const ReelKind& kind);
  void start(float topSpeed = 0);
  void stop(float offset);
  void reset() { show(kind_.first); }
  bool isTurning() const { return turning_; }
  float offset() const { return offset_; }
  Call<> onRest;

 private:
  void rush();
  void step(float seconds);
  void moveOn(float delta);
  void show(float offset);

  const ReelKind kind_;
  Sprite* strip_;
  float offset_ = 0, target_ = 0, speed_ = 0, topSpeed_ = 0;
  bool turning_ = false, speedsUp_ = false, stops_ = false;
};
