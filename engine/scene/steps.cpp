// The single actions, and easing.
#include <cmath>

#include "engine/base/whole.h"
#include "engine/draw/sprite.h"
#include "engine/scene/actions.h"

namespace act {
namespace {

// "part" is not clamped here: a curve that overshoots, such as the one in backOut(), gives a value
// beyond "to".
Vec between(Vec from, Vec to, float part) { return from + (to - from) * part; }
float between(float from, float to, float part) { return from + (to - from) * part; }
// Rounds to the nearest number instead of cutting off: halfway from 0 to 255 is 127.5, which
// becomes 128.
int between(int from, int to, float part) { return toWhole(std::round(from + (to - from) * part)); }

struct Delay : Action {
  using Action::Action;
  void update(float) override {}
  Any copy() const override { return make<Delay>(seconds_); }
};

// The start position is read in start(), not in the constructor, so the same action or a copy of
// it sets out from wherever the node is by then.
struct MoveTo : Action {
  MoveTo(float seconds, Vec place) : Action(seconds), to(place) {}
  void start(Node& node) override {
    Action::start(node);
    from = node.position();
  }
  void update(float part) override { target().setPosition(between(from, to, part)); }
  Any copy() const override { return make<MoveTo>(seconds_, to); }
  Vec from, to;
};

// Movements are relative to the node's present position, so that several can run on one node.
struct Way : Action {
  Way(float seconds, Vec delta) : Action(seconds), end(delta) {}
  void start(Node& node) override {
    Action::start(node);
    gone = {};
  }
  // Adds only the distance that is new since the last update. With a delta of 100, part 0.25 adds
  // 25 and part 0.5 adds another 25. Setting an absolute position instead would undo what other
  // movements have added in between.
  void update(float part) override {
    const Vec now = at(part);
    target().setPosition(target().position() + (now - gone));
    gone = now;
  }
  // Returns the whole offset from the start at this part, not a step. Subclasses change the path
  // by overriding this alone; it should give "end" at part 1, or the movement misses its goal.
  virtual Vec at(float part) const { return end * part; }
  Any copy() const override { return make<Way>(seconds_, end); }
  Any reverse() const override { return make<Way>(seconds_, end * -1); }
  // "gone" is the offset already applied to the node. start() must reset it, otherwise a second
  // run would first take back the whole first one.
  Vec end, gone;
};

struct Jump : Way {
  Jump(float seconds, Vec delta, float height, int jumps) : Way(seconds, delta), height(height), jumps(jumps) {}
  Vec at(float part) const override {
    // Progress within the present jump, from 0 to 1. With 2 jumps, part 0.25 gives 0.5, the top of
    // the first one. From part 1 on it is 0, so the node ends on the ground even if an easing
    // curve overshoots.
    const float inJump = part >= 1 ? 0 : std::fmod(part * jumps, 1.0f);
    // 4 * p * (1 - p) is a parabola that is 0 at both ends of a jump and 1 in its middle, so
    // "height" is the real peak.
    return end * part + Vec{0, height * 4 * inJump * (1 - inJump)};
  }
  Any copy() const override { return make<Jump>(seconds_, end, height, jumps); }
  // Only the way is negated. The height stays, since a jump back also goes upwards.
  Any reverse() const override { return make<Jump>(seconds_, end * -1, height, jumps); }
  float height;
  int jumps;
};

struct Bezier : Way {
  Bezier(float seconds, Vec one, Vec two, Vec end) : Way(seconds, end), one(one), two(two) {}
  Vec at(float t) const override {
    const float u = 1 - t;
    // A cubic curve whose first point is the start, (0, 0), so the term with u * u * u drops out.
    // Both control points and the end are offsets from that start.
    return one * (3 * u * u * t) + two * (3 * u * t * t) + end * (t * t * t);
  }
  Any copy() const override { return make<Bezier>(seconds_, one, two, end); }
  // The same curve run backwards: the control points change places and are counted from the old
  // end. With one = (0, 100), two = (100, 100) and end = (100, 0), the way back has (0, 100),
  // (-100, 100) and (-100, 0).
  Any reverse() const override { return make<Bezier>(seconds_, two - end, one - end, end * -1); }
  Vec one, two;
};

struct ScaleTo : Action {
  ScaleTo(float seconds, Vec scale) : Action(seconds), to(scale) {}
  void start(Node& node) override {
    Action::start(node);
    from = {node.scaleX(), node.scaleY()};
  }
  void update(float part) override {
    const Vec now = between(from, to, part);
    target().setScale(now.x, now.y);
  }
  Any copy() const override { return make<ScaleTo>(seconds_, to); }
  Vec from, to;
};

// The goal is known only in start(), so the base class gets an empty one at first, and copy()
// passes on the factor instead of "to".
struct ScaleBy : ScaleTo {
  ScaleBy(float seconds, Vec factor) : ScaleTo(seconds, {}), factor(factor) {}
  void start(Node& node) override {
    // Must come first, since it reads the "from" that the next line multiplies.
    ScaleTo::start(node);
    to = {from.x * factor.x, from.y * factor.y};
  }
  Any copy() const override { return make<ScaleBy>(seconds_, factor); }
  Any reverse() const override {
    // Scaling by 2 is undone by 0.5. A factor of 0 has no inverse, so it stays 0 instead of
    // dividing by zero.
    return make<ScaleBy>(seconds_, Vec{factor.x ? 1 / factor.x : 0, factor.y ? 1 / factor.y : 0});
  }
  Vec factor;
};

struct Rotate : Action {
  Rotate(float seconds, float degrees, bool by) : Action(seconds), degrees(degrees), by(by) {}
  void start(Node& node) override {
    Action::start(node);
    from = node.rotation();
    // The remainder lies between -180 and 180, so the node turns the shorter way. From 350 to 10
    // degrees it is 20, and the rotation ends at 370, not at 10.
    to = by ? from + degrees : from + std::remainder(degrees - from, 360.0f);
  }
  void update(float part) override { target().setRotation(between(from, to, part)); }
  Any copy() const override { return make<Rotate>(seconds_, degrees, by); }
  // A turn to a fixed angle doesn't know its start angle before it runs, so its reverse is just a
  // copy.
  Any reverse() const override { return by ? Any(make<Rotate>(seconds_, -degrees, by)) : copy(); }
  float degrees, from = 0, to = 0;
  bool by;
};

// Imitates a turn about the vertical axis by narrowing the node with the cosine of the angle.
// Between 90 and 270 degrees the cosine is negative, which mirrors the node.
struct TurnCard : Action {
  TurnCard(float seconds, float from, float by) : Action(seconds), from(from), by(by) {}
  void start(Node& node) override {
    Action::start(node);
    width = node.scaleX();
  }
  void update(float part) override {
    const float seen = std::cos((from + by * part) * 3.14159265f / 180);
    // A turn that ends edge-on, such as from 0 by 90, would leave the node with almost no width,
    // and the next TurnCard would read that as the full width in start(). So the last update
    // restores the width. The tolerance is needed because the computed cosine is not exactly 0.
    target().setScale(part >= 1 && std::abs(seen) < 0.001f ? width : width * seen, target().scaleY());
  }
  Any copy() const override { return make<TurnCard>(seconds_, from, by); }
  Any reverse() const override { return make<TurnCard>(seconds_, from + by, -by); }
  float from, by, width = 1;
};

struct Fade : Action {
  Fade(float seconds, int from, int to) : Action(seconds), first(from), to(to) {}
  void start(Node& node) override {
    Action::start(node);
    from = first < 0 ? node.opacity() : first;
  }
  void update(float part) override { target().setOpacity(between(from, to, part)); }
  Any copy() const override { return make<Fade>(seconds_, first, to); }
  Any reverse() const override { return first < 0 ? copy() : Any(make<Fade>(seconds_, to, first)); }
  // "first" keeps what was asked for and "from" what this run uses, so copy() of a started action
  // still means the present opacity.
  int first, from = 0, to;  // first -1: starts at the node's present opacity
};

struct Blink : Action {
  Blink(float seconds, int times) : Action(seconds), times(times) {}
  void start(Node& node) override {
    Action::start(node);
    visible = node.isVisible();
  }
  // Each blink is hidden in its first half and visible in its second: with 2 blinks, the node
  // shows from part 0.25 to 0.5. The end restores the visibility found in start(), so a hidden
  // node ends hidden.
  void update(float part) override { target().setVisible(part >= 1 ? visible : std::fmod(part * times, 1.0f) > 0.5f); }
  Any copy() const override { return make<Blink>(seconds_, times); }
  int times;
  bool visible = true;
};

struct Show : Action {
  explicit Show(bool shown) : shown(shown) {}
  void update(float) override { target().setVisible(shown); }
  Any copy() const override { return make<Show>(shown); }
  Any reverse() const override { return make<Show>(!shown); }
  bool shown;
};

struct Progress : Action {
  Progress(float seconds, float from, float to) : Action(seconds), first(from), to(to) {}
  void start(Node& node) override {
    Action::start(node);
    // Null if the node is not a ProgressBar; update() then does nothing.
    bar = as<ProgressBar>(&node);
    from = first < 0 && bar ? bar->percent() : first;
  }
  void update(float part) override {
    if (bar) bar->setPercent(between(from, to, part));
  }
  Any copy() const override { return make<Progress>(seconds_, first, to); }
  Any reverse() const override { return first < 0 ? copy() : Any(make<Progress>(seconds_, to, first)); }
  float first, from = 0, to;  // first -1: starts at the bar's present value
  ProgressBar* bar = nullptr;
};

struct Flip : Action {
  explicit Flip(bool flipped) : flipped(flipped) {}
  void update(float) override {
    // Keeps the vertical flip as it is. Nodes that are not sprites are left alone.
    if (auto* sprite = as<Sprite>(&target())) sprite->setFlip(flipped, sprite->flippedY());
  }
  Any copy() const override { return make<Flip>(flipped); }
  Any reverse() const override { return make<Flip>(!flipped); }
  bool flipped;
};

struct RemoveSelf : Action {
  // remove() also stops the node's actions, this one included, so nothing may be done here after
  // the call.
  void update(float) override { target().remove(); }
  Any copy() const override { return make<RemoveSelf>(); }
};

struct CallNode : Action {
  explicit CallNode(Call<Node*> function) : function(std::move(function)) {}
  void update(float) override { function(&target()); }
  Any copy() const override { return make<CallNode>(function); }
  Call<Node*> function;
};

// Wraps another action of the same length and bends its time: the inner action gets the curve's
// value in place of the real part. It is driven only through this object.
struct Eased : Action {
  using Curve = float (*)(float part, float rate);
  // The base is initialised before the member, so the seconds are read before "inner" is moved
  // from. "inner" must not be null; eased() sees to that.
  Eased(Any inner, Curve curve, float rate = 0)
      : Action(inner->seconds()), inner(std::move(inner)), curve(curve), rate(rate) {}
  void start(Node& node) override {
    Action::start(node);
    inner->start(node);
  }
  // The end is passed as exactly 1, because not all curves reach it: the one in exponentialOut()
  // stops at about 0.999. Actions that test for part >= 1 also rely on it.
  void update(float part) override { inner->update(part >= 1 ? 1 : curve(part, rate)); }
  Any copy() const override { return make<Eased>(inner->copy(), curve, rate); }
  // Reverses the movement but not the curve: an action that starts slowly also starts slowly on
  // its way back.
  Any reverse() const override { return make<Eased>(inner->reverse(), curve, rate); }
  Any inner;
  // A plain function pointer, so a curve can't capture anything; the rate is handed to it in each
  // call.
  Curve curve;
  float rate;
};

// Null stays null, so the easing functions below accept a missing action.
Any eased(Any action, Eased::Curve curve, float rate = 0) {
  return action ? Any(make<Eased>(std::move(action), curve, rate)) : action;
}

}  // namespace

Any delay(float seconds) { return make<Delay>(seconds); }
Any moveTo(float seconds, Vec place) { return make<MoveTo>(seconds, place); }
Any moveBy(float seconds, Vec delta) { return make<Way>(seconds, delta); }
Any scaleTo(float seconds, float scale) { return scaleTo(seconds, scale, scale); }
Any scaleTo(float seconds, float x, float y) { return make<ScaleTo>(seconds, Vec{x, y}); }
Any scaleBy(float seconds, float factor) { return scaleBy(seconds, factor, factor); }
Any scaleBy(float seconds, float x, float y) { return make<ScaleBy>(seconds, Vec{x, y}); }
Any rotateTo(float seconds, float degrees) { return make<Rotate>(seconds, degrees, false); }
Any rotateBy(float seconds, float degrees) { return make<Rotate>(seconds, degrees, true); }
Any turnCard(float seconds, float from, float by) { return make<TurnCard>(seconds, from, by); }
Any fadeIn(float seconds) { return make<Fade>(seconds, 0, 255); }
Any fadeOut(float seconds) { return make<Fade>(seconds, 255, 0); }
// The -1 makes the fade start at the opacity that the node has when the action starts.
Any fadeTo(float seconds, int opacity) { return make<Fade>(seconds, -1, opacity); }
Any blink(float seconds, int times) { return make<Blink>(seconds, times); }
Any jumpBy(float seconds, Vec delta, float height, int jumps) { return make<Jump>(seconds, delta, height, jumps); }
Any bezierBy(float seconds, Vec control1, Vec control2, Vec end) {
  return make<Bezier>(seconds, control1, control2, end);
}

Any progressTo(float seconds, float percent) { return make<Progress>(seconds, -1.0f, percent); }
Any progressFromTo(float seconds, float from, float to) { return make<Progress>(seconds, from, to); }
Any flipX(bool flipped) { return make<Flip>(flipped); }

Any show() { return make<Show>(true); }
Any hide() { return make<Show>(false); }
Any place(Vec place) { return make<MoveTo>(0.0f, place); }
Any removeSelf() { return make<RemoveSelf>(); }
Any call(Call<Node*> function) { return make<CallNode>(std::move(function)); }

// With rate 2, half of the time gives 0.25 of the way: a slow start.
Any easeIn(Any action, float rate) {
  return eased(
      std::move(action), [](float t, float r) { return std::pow(t, r); }, rate);
}
// The inverse curve of easeIn(): with rate 2, a quarter of the time already gives half of the way.
// The rate is a divisor, so it must not be 0.
Any easeOut(Any action, float rate) {
  return eased(
      std::move(action), [](float t, float r) { return std::pow(t, 1 / r); }, rate);
}
Any easeInOut(Any action, float rate) {
  return eased(
      std::move(action),
      [](float t, float r) { return t < 0.5f ? std::pow(2 * t, r) / 2 : 1 - std::pow(2 - 2 * t, r) / 2; }, rate);
}
Any exponentialOut(Any action) {
  // Each tenth of the time halves the remaining way: 0.1 gives 0.5, and 0.2 gives 0.75.
  return eased(std::move(action), [](float t, float) { return 1 - std::exp2(-10 * t); });
}
Any backOut(Any action) {
  return eased(std::move(action), [](float t, float) {
    t -= 1;
    // Runs past the goal and comes back: 0 gives 0, 0.5 gives about 1.09, and 1 gives 1.
    return t * t * (2.70158f * t + 1.70158f) + 1;
  });
}

}  // namespace act
