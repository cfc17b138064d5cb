#pragma once
#include "engine/scene/geometry.h"

enum class ScrollDirection { None = 0, Vertical = 1, Horizontal = 2, Both = 3 };

constexpr float kDragStart = 10;      // points that a finger travels before its touch becomes a drag
constexpr float kCardDragStart = 20;  // the same, where cards are tapped

// How a dragged area moves: it follows the finger, runs on when it is let go, and comes back from beyond its ends.
// Speeds are measured in frames, not by the clock.
class Motion {
 public:
  void press();              // a finger is down: what runs, stops
  void follow(Vec way);      // of the finger
  void tick(float seconds);  // once a frame while the finger is down
  Vec speed() const { return speed_; }

  // From one place to another; a starting speed sets the time when "seconds" is 0.
  void glide(Vec from, Vec to, float seconds, bool eased = true);
  bool isGliding() const { return gliding_; }
  void stop() { gliding_ = false; }
  Vec step(float seconds);  // the next place
  Vec target() const { return to_; }

  // Where an area that is let go comes to rest, within its range or, when it bounces, a little beyond.
  static Vec rest(Vec place, Vec speed, Vec least, Vec most, bool bounces);
  // A dragged place: held at the ends, or, when it bounces, following at half the speed beyond them.
  static Vec dragged(Vec place, Vec way, Vec least, Vec most, bool bounces);
  static Vec within(Vec place, Vec least, Vec most);
  static Vec along(ScrollDirection direction, Vec way);  // what of a way goes there
  // Whether a finger has travelled far enough: in that direction or, in an area of cards, in any.
  bool isDrag(ScrollDirection direction, Vec travelled) const;
  void setHasCards(bool has) { hasCards_ = has; }
  float restTime(Vec from, Vec to) const;

 private:
  Vec speed_, way_, from_, to_;
  float time_ = 0, seconds_ = 0;
  bool gliding_ = false, eased_ = true, hasCards_ = false;
};
