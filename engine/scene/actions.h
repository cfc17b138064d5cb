#pragma once
#include <initializer_list>
#include <vector>

#include "engine/base/call.h"
#include "engine/scene/node.h"

// Something that a node does over time, such as moving or fading. The functions in "act" make actions:
//   node->run(act::sequence({act::delay(1), act::fadeOut(0.3f)}));
// A class for another kind of action derives from Action and implements update() and copy().
class Action : public Object {
 public:
  explicit Action(float seconds = 0) : seconds_(seconds) {}
  float seconds() const { return seconds_; }
  virtual void start(Node& target) { target_ = &target, elapsed_ = 0; }
  virtual void update(float part) = 0;   // "part" goes from 0 to 1; the last call gets exactly 1
  virtual Ref<Action> copy() const = 0;  // returns a copy that has not started
  virtual Ref<Action> reverse() const { return copy(); }
  // Advances the action. Returns the seconds that are left over when it has finished, and a negative value before that.
  virtual float step(float seconds);

 protected:
  Node& target() const { return *target_; }
  // Returns whether the action whose step() is running was stopped by a function that it has called.
  static bool isStopped();
  float seconds_;

 private:
  friend class ActionRunner;
  Node* target_ = nullptr;
  float elapsed_ = 0;
  bool running_ = false;
};

namespace act {

using Any = Ref<Action>;

Any delay(float seconds);
Any moveTo(float seconds, Vec place);
Any moveBy(float seconds, Vec delta);
Any scaleTo(float seconds, float scale);
Any scaleTo(float seconds, float x, float y);
Any scaleBy(float seconds, float factor);
Any scaleBy(float seconds, float x, float y);
Any rotateTo(float seconds, float degrees);  // turns in the shorter direction
Any rotateBy(float seconds, float degrees);
// Turns the node like a card about its vertical axis: 0 shows its face, 90 and 270 its edge. If the turn ends at the
// edge, the node gets its full width back, so the next action has to hide it.
Any turnCard(float seconds, float from, float by);
Any fadeIn(float seconds);
Any fadeOut(float seconds);
Any fadeTo(float seconds, int opacity);
Any blink(float seconds, int times);
Any jumpBy(float seconds, Vec delta, float height, int jumps);
Any bezierBy(float seconds, Vec control1, Vec control2, Vec end);
Any progressTo(float seconds, float percent);  // for a ProgressBar
Any progressFromTo(float seconds, float from, float to);

// ---- actions that take no time
Any show();
Any hide();
Any place(Vec place);
Any flipX(bool flipped);
Any removeSelf();
Any call(Call<Node*> function);  // the function takes the node, or no argument
template <class U, class T, class... P>
Any call(U* to, void (T::*method)(P...)) {
  return call(Call<Node*>(to, method));
}

// ---- combined
Any sequence(std::vector<Any> steps);
Any together(std::vector<Any> actions);
Any repeat(Any action, int times);
Any forEver(Any action);

// ---- easing
Any easeIn(Any action, float rate);
Any easeOut(Any action, float rate);
Any easeInOut(Any action, float rate);
Any exponentialOut(Any action);
Any backOut(Any action);

}  // namespace act

// Runs the actions of all nodes on stage.
namespace actions {
void step(float seconds);
int count();
}  // namespace actions
