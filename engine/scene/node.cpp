/*
 * Keeps the tree of nodes and takes each one through its life on stage. A parent owns its children
 * by reference, while the way back up is a plain pointer that is cleared when they part. Entering
 * and leaving the stage pass down the tree and connect or disconnect touches, timers and
 * observers. World transforms are computed on demand and kept until a change of place marks them,
 * and those below, as outdated. Virtual functions such as onExit() may change the tree, so the
 * loops and removals check it again after calling them.
 */
#include "engine/scene/node.h"

#include <cmath>

#include "engine/base/log.h"
#include "engine/draw/canvas.h"
#include "engine/scene/stage.h"
#include "engine/scene/taps.h"

namespace {
int living = 0;
}

Node::Node() { ++living; }

Node::~Node() {
  --living;
  // Children that others still hold outlive this node, so they must not keep a pointer to it or a
  // transform computed through it.
  for (const Ref<Node>& child : children_) {
    child->parent_ = nullptr;
    child->changedPlace();
  }
  // The runner has a plain pointer to this node, which stopping clears.
  if (runner_) stopActions();
  if (takesTouches_) touches::remove(*this);
  timers::unscheduleAll(this);
}

int Node::alive() { return living; }

// ---- tree

void Node::addChild(const Ref<Node>& child) {
  if (!child || child->parent_ == this) return;
  if (isBelow(child.get())) return logWarn("a node cannot be added below itself: %s", child->name_);
  // Keeps the child alive: "child" may refer to the old parent's own reference, which remove() erases.
  const Ref<Node> held = child;
  child->remove();
  child->parent_ = this;
  child->place_ = nextPlace_++;
  // After z values 0 and 5, a child with 3 needs sorting; one with 5 already stands right, as the
  // newest of its z.
  if (!children_.empty() && children_.back()->z_ > child->z_) sorted_ = false;
  children_.push_back(child);
  child->changedPlace();
  if (onStage_) child->enter();
}

void Node::remove() {
  if (!parent_) return;
  // The parent's reference may be the last one, and erasing it would destroy the node in the
  // middle of this function.
  const Ref<Node> held(this);
  Node* const parent = parent_;
  leaveForGood();
  if (parent_ != parent) return;  // onExit() has moved the node to another parent
  std::erase(parent->children_, this);
  parent_ = nullptr;
  changedPlace();
}

void Node::removeAll() {
  // A copy, since onExit() may change the list. Children that it adds here are not in the copy and
  // stay.
  const std::vector<Ref<Node>> now = children();
  for (const Ref<Node>& child : now) {
    if (child->parent_ != this) continue;
    child->leaveForGood();
    if (child->parent_ != this) continue;
    child->parent_ = nullptr;
    child->changedPlace();
  }
  std::erase_if(children_, [&](const Ref<Node>& child) { return child->parent_ != this; });
}

void Node::removeByTag(int tag) {
  if (Node* found = child(tag)) found->remove();
}

void Node::sortChildren() const {
  if (sorted_) return;
  sorted_ = true;
  std::sort(children_.begin(), children_.end(), [](const Ref<Node>& a, const Ref<Node>& b) {
    // Children of equal z keep the order in which they were added; std::sort alone would not
    // ensure that.
    return a->z_ != b->z_ ? a->z_ < b->z_ : a->place_ < b->place_;
  });
}

const std::vector<Ref<Node>>& Node::children() const {
  sortChildren();
  return children_;
}

Node* Node::child(int tag) const {
  for (const Ref<Node>& child : children())
    if (child->tag_ == tag) return child.get();
  return nullptr;
}

Node* Node::find(std::string_view name) const {
  for (const Ref<Node>& child : children())
    if (child->name_ == name) return child.get();
  // Searched only after all direct children, so a direct child wins over a deeper node of the same
  // name.
  for (const Ref<Node>& child : children())
    if (Node* found = child->find(name)) return found;
  return nullptr;
}

bool Node::isBelow(const Node* other) const {
  for (const Node* node = this; node; node = node->parent_)
    if (node == other) return true;
  return false;
}

// ---- position and appearance

void Node::setPosition(Vec place) {
  if (position_ == place) return;
  position_ = place;
  changedPlace();
}
void Node::setAnchor(Vec anchor) {
  anchor_ = anchor;
  changedPlace();
}
void Node::setSize(Size size) {
  size_ = size;
  changedPlace();
}
void Node::setScale(float x, float y) {
  scale_ = {x, y};
  changedPlace();
}
void Node::setRotation(float degrees) {
  rotation_ = degrees;
  changedPlace();
}
void Node::setVisible(bool visible) { visible_ = visible; }
bool Node::isShown() const {
  if (!onStage_) return false;
  for (const Node* node = this; node; node = node->parent_)
    if (!node->visible_) return false;
  return true;
}
void Node::setZ(int z) {
  if (z_ == z) return;
  z_ = z;
  if (parent_) parent_->sorted_ = false;
}
void Node::setColor(Color color) {
  color.a = color_.a;
  color_ = color;
}
void Node::setOpacity(int opacity) { color_.a = static_cast<uint8_t>(std::clamp(opacity, 0, 255)); }
void Node::setPassesOpacity(bool passes) { passesOpacity_ = passes; }
int Node::drawnOpacity() const {
  if (!parent_ || !parent_->passesOpacity_) return color_.a;
  // Multiplies up the tree as long as parents pass their opacity on: 128 below 128 gives 64.
  return color_.a * parent_->drawnOpacity() / 255;
}

// ---- coordinates

// If this node's transform is already marked as outdated, so are those of all nodes below it.
void Node::changedPlace() {
  if (!worldKnown_) return;
  worldKnown_ = false;
  for (const Ref<Node>& child : children_) child->changedPlace();
}

Transform Node::toParent() const {
  Transform t{scale_.x, 0, 0, scale_.y, position_.x, position_.y};
  if (rotation_ != 0) {
    // Clockwise with y upwards: at 90 degrees and scale 1, the point (1, 0) goes to (0, -1).
    const float angle = rotation_ * 3.14159265f / 180, sine = std::sin(angle), cosine = std::cos(angle);
    t.a = cosine * scale_.x, t.b = -sine * scale_.x;
    t.c = sine * scale_.y, t.d = cosine * scale_.y;
  }
  // Puts the anchor point at the position: a node of 100 x 50 with anchor (0.5, 0.5) at (200, 100)
  // starts at (150, 75). If the anchor is ignored, the corner stays at (200, 100), but scaling and
  // rotation still go about the anchor point.
  if (anchor_ != Vec{}) {
    const Size area = size();
    const Vec point{anchor_.x * area.width, anchor_.y * area.height};
    if (ignoresAnchor()) t.tx += point.x, t.ty += point.y;
    t.tx -= t.a * point.x + t.c * point.y;
    t.ty -= t.b * point.x + t.d * point.y;
  }
  return t;
}

const Transform& Node::toWorld() const {
  if (worldKnown_) return world_;
  world_ = toParent();
  if (parent_) {
    const Vec origin = parent_->childOrigin();
    world_.tx += origin.x, world_.ty += origin.y;
    // This also makes the parent's transform known. So a known node has only known ancestors, and
    // changedPlace() may stop at an outdated one.
    world_ = parent_->toWorld() * world_;
  }
  worldKnown_ = true;
  return world_;
}

Rect Node::box() const { return toParent().box({0, 0, width(), height()}); }

bool Node::contains(Vec world) const {
  const Transform& t = toWorld();
  // A node scaled to 0 has no inverse. inverse() would then map every point to (0, 0), which lies
  // inside the rectangle.
  if (t.a * t.d - t.b * t.c == 0) return false;
  return Rect{0, 0, width(), height()}.contains(t.inverse()(world));
}

Rect Node::visibleWindow() const {
  const Size window = stage::window();
  Rect seen{0, 0, window.width, window.height};
  // Starts at the parent, so the node's own clipping does not count. A rotated ancestor counts
  // with its bounding box.
  for (const Node* node = parent_; node; node = node->parent_)
    if (node->clips()) seen = seen.intersection(node->toWorld().box({0, 0, node->width(), node->height()}));
  return seen;
}

// ---- stage

void Node::enter() {
  if (onStage_) return;
  onStage_ = true;
  const taps::CausedByTap byItself(false);
  onEnter();
}

void Node::exit() {
  // If onExit() removes the node, exit() is called again and must do nothing. onStage_ stays true
  // until onExit() has returned.
  if (!onStage_ || exiting_) return;
  exiting_ = true;
  const taps::CausedByTap byItself(false);
  onExit();
  exiting_ = false;
  onStage_ = false;
}

// Starts over when the list of children changes, since a child that enters may add or remove others.
void Node::onEnter() {
  const bool first = entersBeforeChildren();
  if (first) touchAge_ = touches::newAge();
  if (first && takesTouches_) touches::add(*this, touchPriority_, touchAge_, swallows_);
  // Starting over is cheap, because children that are already on stage return from enter() at
  // once.
  for (size_t i = 0; onStage_ && i < children_.size();) {
    const Ref<Node> child = children_[i];
    child->enter();
    i = i < children_.size() && children_[i] == child ? i + 1 : 0;
  }
  // A child may have taken this node off the stage, and then it must not get touches or timers.
  if (!onStage_) return;
  if (!first) touchAge_ = touches::newAge();
  if (!first && takesTouches_) touches::add(*this, touchPriority_, touchAge_, swallows_);
  timers::resume(this);
}

void Node::onExit() {
  for (size_t i = 0; i < children_.size();) {
    const Ref<Node> child = children_[i];
    child->exit();
    i = i < children_.size() && children_[i] == child ? i + 1 : 0;
  }
  if (takesTouches_) touches::remove(*this);
  // These timers end with the exit; the others are only paused, and go on when the node enters
  // again.
  for (const timers::Tick& tick : untilExit_) timers::unschedule(tick);
  untilExit_.clear();
  for (const auto& [name, observer] : observed_) notifications::remove(name, observer);
  observed_.clear();
  timers::pause(this);
}

// Unlike exit() alone, this also ends the actions of the node and of all nodes below it.
void Node::leaveForGood() {
  exit();
  dropActions();
}

void Node::dropActions() {
  if (runner_) stopActions();
  for (const Ref<Node>& child : children_) child->dropActions();
}

void Node::observe(std::string_view name, notifications::Observer observer) {
  notifications::add(name, observer);
  // An observer added while the node is off the stage is not noted here, so onExit() does not
  // remove it.
  if (onStage_) observed_.emplace_back(name, std::move(observer));
}

void Node::scheduleTick(const timers::Tick& tick, float interval, int times, float firstDelay) {
  // A timer that is scheduled again in this way is no longer ended by onExit().
  std::erase(untilExit_, tick);
  timers::schedule(tick, interval, times, firstDelay, !onStage_);
}

// ---- touches

void Node::takeTouches(int priority, bool swallows) {
  touchPriority_ = priority;
  swallows_ = swallows;
  const bool fresh = !takesTouches_;
  takesTouches_ = true;
  if (!onStage_) return;
  // A layer keeps the touchAge_ that it got in onEnter(), so that it stays behind the buttons on it.
  if (fresh && !entersBeforeChildren()) touchAge_ = touches::newAge();
  touches::add(*this, priority, touchAge_, swallows);
}

void Node::refuseTouches() {
  if (!takesTouches_) return;
  touches::remove(*this);
  takesTouches_ = false;
}

void Node::setTouchPriority(int priority) {
  if (touchPriority_ == priority) return;
  touchPriority_ = priority;
  // Passes the old touchAge_, so a change of priority does not make the node count as newer.
  if (takesTouches_ && onStage_) touches::add(*this, priority, touchAge_, swallows_);
}

// ---- drawing

void Node::visit(Canvas& canvas) {
  if (!visible_) return;
  sortChildren();
  // Asked once, so that clip() and unclip() stay paired even if the answer changes while drawing.
  const bool cuts = clips();
  if (cuts) canvas.clip(toWorld().box({0, 0, width(), height()}));
  size_t i = 0;
  // Children with negative z are drawn before the node itself and so lie behind it: with z values
  // -1, 0 and 2, the first comes before draw(), the others after it.
  for (; i < children_.size() && children_[i]->z_ < 0; ++i) children_[i]->visit(canvas);
  // Set only now, since the children drawn above have set their own transforms.
  canvas.setTransform(toWorld());
  draw(canvas);
  for (; i < children_.size(); ++i) children_[i]->visit(canvas);
  if (cuts) canvas.unclip();
}
