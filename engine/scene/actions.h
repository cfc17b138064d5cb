#pragma once
#include <initializer_list>
#include <vector>

#include "engine/base/call.h"
#include "engine/scene/node.h"

// Something that a node does over time: node->run(act::sequence({act::delay(1), act::fadeOut(0.3f)})). Own ones derive
// from Action and say what happens at each point of their time.
class Action : public Object {
 public:
  explicit Action(float seconds = 0) : seconds_(seconds) {}
  float seconds() const { return seconds_; }
  virtual void start(Node& target) { target_ = &target, elapsed_ = 0; }
  virtual void update(float part) = 0;   // 0 to 1; the last call is exactly 1
  virtual Ref<Action> copy() const = 0;  // not started
  virtual Ref<Action> reverse() const { return copy(); }
  // Moves on by a time; answers what is left over when it is done, below 0 while it is not.
  virtual float step(float seconds);

 protected:
  Node& target() const { return *target_; }
  static bool isStopped();  // the running step has stopped the action that it belongs to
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
Any moveBy(float seconds, Vec way);
Any scaleTo(float seconds, float scale);
Any scaleTo(float seconds, float x, float y);
Any scaleBy(float seconds, float factor);
Any scaleBy(float seconds, float x, float y);
Any rotateTo(float seconds, float degrees);  // the shorter way
Any rotateBy(float seconds, float degrees);
// As a card about its upright middle line: 0 shows its face, 90 and 270 its edge. One that ends at its edge has its
// width again: what comes next hides it.
Any turnCard(float seconds, float from, float by);
Any fadeIn(float seconds);
Any fadeOut(float seconds);
Any fadeTo(float seconds, int opacity);
Any blink(float seconds, int times);
Any jumpBy(float seconds, Vec way, float height, int jumps);
Any bezierBy(float seconds, Vec control1, Vec control2, Vec end);
Any progressTo(float seconds, float percent);  // of a ProgressBar
Any progressFromTo(float seconds, float from, float to);

// ---- at once
Any show();
Any hide();
Any place(Vec place);
Any flipX(bool flipped);
Any removeSelf();
Any call(Call<Node*> function);  // gets the node; the function may also take nothing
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

// Runs all actions of nodes on stage.
namespace actions {
void step(float seconds);
int count();
}  // namespace actions
