#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/notifications.h"
#include "engine/base/object.h"
#include "engine/scene/geometry.h"
#include "engine/scene/timers.h"
#include "engine/scene/touch.h"

class Action;
class ActionRunner;
class Canvas;
namespace stage {
class Changer;
}

// A node of the scene tree. Everything that is drawn or touched is one. A parent owns its children. Nodes are made with
// make<T>(...), which calls init(): if that returns false, the result is null.
class Node : public Object {
 public:
  Node();
  Node(const Node&) = delete;
  ~Node() override;
  static int alive();  // number of existing nodes
  virtual bool init() { return true; }

  // ---- tree. add() returns the child. Adding null does nothing; a child that has another parent is moved.
  template <class T>
  T* add(const Ref<T>& child) {
    addChild(child);
    return child.get();
  }
  template <class T>
  T* add(const Ref<T>& child, float x, float y) {
    if (child) child->setPosition(x, y);
    return add(child);
  }
  template <class T>
  T* add(const Ref<T>& child, Vec place, int z = 0, int tag = -1) {
    if (!child) return nullptr;
    child->setPosition(place);
    child->setZ(z);
    if (tag != -1) child->setTag(tag);
    return add(child);
  }
  void remove();  // removes the node from its parent, and stops the actions of the node and of all below it
  virtual void removeAll();
  void removeByTag(int tag);
  Node* parent() const { return parent_; }
  const std::vector<Ref<Node>>& children() const;  // in drawing order
  Node* child(int tag) const;                      // the first with that tag, or null
  template <class T>
  T* child(int tag) const {
    return as<T>(child(tag));
  }
  Node* find(std::string_view name) const;  // searches the children first, then the nodes below them
  template <class T>
  T* find(std::string_view name) const {
    return as<T>(find(name));
  }
  // Returns whether "other" is this node or an ancestor of it.
  bool isBelow(const Node* other) const;

  // ---- position and appearance
  void setPosition(float x, float y) { setPosition(Vec{x, y}); }
  virtual void setPosition(Vec place);
  Vec position() const { return position_; }
  void setX(float x) { setPosition(x, position_.y); }
  void setY(float y) { setPosition(position_.x, y); }
  void setAnchor(float x, float y) { setAnchor(Vec{x, y}); }
  virtual void setAnchor(Vec anchor);
  Vec anchor() const { return anchor_; }
  void setSize(float width, float height) { setSize(Size{width, height}); }
  virtual void setSize(Size size);
  virtual Size size() const { return size_; }
  float width() const { return size().width; }
  float height() const { return size().height; }
  void setScale(float scale) { setScale(scale, scale); }
  virtual void setScale(float x, float y);  // negative values mirror the node
  float scaleX() const { return scale_.x; }
  float scaleY() const { return scale_.y; }
  virtual void setRotation(float degrees);
  float rotation() const { return rotation_; }
  virtual void setVisible(bool visible);
  bool isVisible() const { return visible_; }
  bool isShown() const;  // on stage and visible, with all its ancestors
  void setZ(int z);
  int z() const { return z_; }
  void setTag(int tag) { tag_ = tag; }
  int tag() const { return tag_; }
  void setName(std::string name) { name_ = std::move(name); }
  const std::string& name() const { return name_; }
  // The colour tints the node's own picture. Opacity is 0 to 255; after setPassesOpacity(true) it also fades the
  // children.
  virtual void setColor(Color color);  // does not change the opacity
  Color color() const { return color_; }
  virtual void setOpacity(int opacity);
  int opacity() const { return color_.a; }
  void setPassesOpacity(bool passes);
  // Draws the node, but not its children, in grey. After setGrey(false), pictures (Sprite, NineSlice, ImageView) ignore
  // tint and opacity.
  virtual void setGrey(bool) {}
  void setUserObject(Ref<Object> object) { userObject_ = std::move(object); }
  Object* userObject() const { return userObject_.get(); }

  // ---- coordinates. "World" means points of the window, "own" the node's own points from its lower-left corner.
  Rect box() const;  // in the parent's coordinates, with anchor, scale and rotation
  const Transform& toWorld() const;
  Vec toWorld(Vec own) const { return toWorld()(own); }
  Vec toOwn(Vec world) const { return toWorld().inverse()(world); }
  virtual bool contains(Vec world) const;  // whether the point is inside the node's area
  // Returns the part of the window in which the node's ancestors let it be seen (see clips()).
  Rect visibleWindow() const;

  // ---- stage: a node is on stage while it belongs to the running scene
  bool isOnStage() const { return onStage_; }
  virtual void onEnter();  // enters the children; an override calls it first
  virtual void onExit();   // an override calls it last

  // Observes a notification until the node leaves the stage. If called in init() or a constructor: as long as the node
  // lives.
  template <class T, class... P>
  void observe(std::string_view name, void (T::*method)(P...)) {
    observe(name, notifications::Observer(static_cast<T*>(this), method));
  }

  // ---- timers: they run while the node is on stage, pause while it is not, and end with the node
  template <class T, class... P>
  void schedule(void (T::*method)(P...), float interval = 0, int times = timers::kForEver, float firstDelay = -1) {
    scheduleTick({static_cast<T*>(this), method}, interval, times, firstDelay);
  }
  template <class T, class... P>
  void scheduleOnce(void (T::*method)(P...), float after) {
    schedule(method, after, 1);
  }
  template <class T, class... P>
  void unschedule(void (T::*method)(P...)) {
    timers::unschedule({static_cast<T*>(this), method});
  }
  void unscheduleAll() { timers::unscheduleAll(this); }
  // Like schedule(), but the timer ends when the node leaves the stage: for timers that onEnter() starts.
  template <class T, class... P>
  void scheduleUntilExit(float interval, void (T::*method)(P...)) {
    timers::Tick tick(static_cast<T*>(this), method);
    scheduleTick(tick, interval, timers::kForEver, -1);
    untilExit_.push_back(tick);
  }

  // ---- actions (engine/scene/actions.h)
  Action* run(const Ref<Action>& action, int tag = -1);
  void stopActions();
  void stopAction(int tag);
  Action* action(int tag) const;
  bool hasActions() const { return runner_ != nullptr; }

  // ---- touches. After takeTouches() the node is offered each touch. touchBegan() returns whether it claims the touch;
  // only then the other three are called. A claimed touch is hidden from the nodes behind it if "swallows" is set.
  void takeTouches(int priority = 0, bool swallows = true);
  void refuseTouches();
  bool takesTouches() const { return takesTouches_; }
  void setTouchPriority(int priority);
  int touchPriority() const { return touchPriority_; }
  virtual bool touchBegan(const Touch&) { return false; }
  virtual void touchMoved(const Touch&) {}
  virtual void touchEnded(const Touch&) {}
  virtual void touchCancelled(const Touch&) {}
  // Scrolling containers return true to take over a touch that has become a drag. The node below them that had the
  // touch gets touchCancelled(). A node whose isDragging() is true, such as a slider or an inner list, keeps its touch.
  virtual bool takesOver(const Touch&) { return false; }
  virtual bool isDragging() const { return false; }
  virtual bool backKey() { return false; }  // the phone's back key; returns whether it was handled

  // ---- drawing
  virtual void draw(Canvas&) {}  // draws the node's own picture, in its own coordinates
  virtual bool hasPicture() const { return false; }
  virtual void visit(Canvas& canvas);  // draws the node and its children
  // Returns the text that the player reads on the node. Tests use it, and taps.h to recognise a control.
  virtual std::string shownText() const { return ""; }
  // Returns whether children are cut off at the edge of the node's area, for drawing and for touches.
  virtual bool clips() const { return false; }

 protected:
  virtual void addChild(const Ref<Node>& child);
  // Returns where a child at (0, 0) is placed, counted from the node's lower-left corner.
  virtual Vec childOrigin() const { return {}; }
  virtual bool ignoresAnchor() const { return false; }
  // True: its children are offered a touch before the node itself.
  virtual bool entersBeforeChildren() const { return false; }
  void changedPlace();       // must be called after each change that moves the node's picture or its children
  int drawnOpacity() const;  // including the opacity that its ancestors pass on

 private:
  friend class ActionRunner;
  friend class stage::Changer;
  void observe(std::string_view name, notifications::Observer observer);
  void scheduleTick(const timers::Tick& tick, float interval, int times, float firstDelay);
  void sortChildren() const;
  Transform toParent() const;
  void enter();
  void exit();
  void leaveForGood();  // leaves the stage, and stops the actions of the node and of all below it
  void dropActions();

  Node* parent_ = nullptr;
  mutable std::vector<Ref<Node>> children_;
  mutable Transform world_;
  Vec position_, anchor_, scale_{1, 1};
  Size size_;
  float rotation_ = 0;
  Color color_;
  int z_ = 0, tag_ = -1, touchPriority_ = 0;
  unsigned place_ = 0, nextPlace_ = 0;  // order in which siblings of equal z were added
  unsigned touchAge_ = 0;
  mutable bool sorted_ = true, worldKnown_ = false;
  bool visible_ = true, onStage_ = false, exiting_ = false, takesTouches_ = false, swallows_ = true,
       passesOpacity_ = false;
  ActionRunner* runner_ = nullptr;
  std::string name_;
  Ref<Object> userObject_;
  std::vector<timers::Tick> untilExit_;
  // Notifications to stop observing in onExit().
  std::vector<std::pair<std::string, notifications::Observer>> observed_;
};
