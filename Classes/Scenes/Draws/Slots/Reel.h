#pragma once
#include "engine/draw/sprite.h"

// The strip of a reel: equal pictures below each other, of which the first come again at its end, so that the window is
// full at every offset. Offsets are those of the window's upper edge.
struct ReelKind {
  const char* strip;
  Size window;
  float ring;         // behind the strip's beginning comes this offset
  float first;        // what it shows until it turns
  float stride;       // in a step, at the speed of 1
  float tolerance;    // so near to its target it comes to rest
  float rush = 0;     // above 0: it turns by this much a step,
  float inSight = 0;  // until its target is so near
};

//   reel_->start(1.5f);   // speeds up to this, and goes on turning
//   reel_->stop(193.5f);  // slows down, and rests at this offset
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
  void moveOn(float way);
  void show(float offset);

  const ReelKind kind_;
  Sprite* strip_;
  float offset_ = 0, target_ = 0, speed_ = 0, topSpeed_ = 0;
  bool turning_ = false, speedsUp_ = false, stops_ = false;
};
