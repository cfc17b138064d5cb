#pragma once
#include "engine/scene/geometry.h"

enum class ScrollDirection { None = 0, Vertical = 1, Horizontal = 2, Both = 3 };

constexpr float kDragStart = 10;      // points that a finger moves before its touch becomes a drag
constexpr float kCardDragStart = 20;  // the same in areas with cards to tap

// The movement of a scrolling area: it follows the finger, moves on when it is released, and returns from beyond its
// ends. Speeds are measured by the time of the frames, not by the clock.
class Motion {
 public:
  void press();              // a finger touches the area, which stops
  void follow(Vec delta);    // the finger has moved by this
  void tick(float seconds);  // once a frame while the finger is down
  Vec speed() const { return speed_; }

  // Starts a movement from one position to another. With 0 seconds it arrives at the next step.
  void glide(Vec from, Vec to, float seconds, bool eased = true);
  bool isGliding() const { return gliding_; }
  void stop() { gliding_ = false; }
  Vec step(float seconds);  // the next position
  Vec target() const { return to_; }

  // Returns where a released area comes to rest: within its range or, if it bounces, a little beyond.
  static Vec rest(Vec place, Vec speed, Vec least, Vec most, bool bounces);
  // Returns the new position of a dragged area. It stops at the ends or, if it bounces, moves on beyond them at half
  // the finger's speed.
  static Vec dragged(Vec place, Vec delta, Vec least, Vec most, bool bounces);
  static Vec within(Vec place, Vec least, Vec most);
  static Vec along(ScrollDirection direction, Vec delta);  // the part of a movement along this direction
  // Returns whether a finger has moved far enough for a drag: in this direction or, in an area of cards, in any.
  bool isDrag(ScrollDirection direction, Vec travelled) const;
  void setHasCards(bool has) { hasCards_ = has; }
  float restTime(Vec from, Vec to) const;

 private:
  Vec speed_, movement_, from_, to_;
  float time_ = 0, seconds_ = 0;
  bool gliding_ = false, eased_ = true, hasCards_ = false;
};
