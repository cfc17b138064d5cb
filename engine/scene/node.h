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

// One thing in the tree that is drawn. A parent keeps its children.
class Node : public Object {
 public:
  Node();
  Node(const Node&) = delete;
  ~Node() override;
  static int alive();  // how many there are
  virtual bool init() { return true; }

  // ---- tree. Adding none does nothing; a child that has a parent moves over. The answer is the child.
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
  void remove();  // from its parent, with its actions dropped; nothing without a parent
  virtual void removeAll();
  void removeByTag(int tag);
  Node* parent() const { return parent_; }
  const std::vector<Ref<Node>>& children() const;  // in drawing order
  Node* child(int tag) const;                      // the first with that tag, none when missing
  template <class T>
  T* child(int tag) const {
    return as<T>(child(tag));
  }
  Node* find(std::string_view name) const;  // among its children, then deeper
  template <class T>
  T* find(std::string_view name) const {
    return as<T>(find(name));
  }
  // Whether "other" is this node or lies above it.
  bool isBelow(const Node* other) const;

  // ---- place and looks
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
  virtual void setScale(float x, float y);  // below 0 mirrors
  float scaleX() const { return scale_.x; }
  float scaleY() const { return scale_.y; }
  virtual void setRotation(float degrees);
  float rotation() const { return rotation_; }
  virtual void setVisible(bool visible);
  bool isVisible() const { return visible_; }
  bool isShown() const;  // on stage, visible, and so are all above it
  void setZ(int z);
  int z() const { return z_; }
  void setTag(int tag) { tag_ = tag; }
  int tag() const { return tag_; }
  void setName(std::string name) { name_ = std::move(name); }
  const std::string& name() const { return name_; }
  // Colour tints, opacity 0 to 255. Neither reaches the children unless setPassesOpacity says so.
  virtual void setColor(Color color);  // leaves the opacity alone
  Color color() const { return color_; }
  virtual void setOpacity(int opacity);
  int opacity() const { return color_.a; }
  void setPassesOpacity(bool passes);
  // Drawn without colours; not its children. Pictures that are drawn with them again ignore tint and opacity.
  virtual void setGrey(bool) {}
  void setUserObject(Ref<Object> object) { userObject_ = std::move(object); }
  Object* userObject() const { return userObject_.get(); }

  // ---- spaces
  Rect box() const;  // in the parent's space, with anchor, scale and rotation
  const Transform& toWorld() const;
  Vec toWorld(Vec own) const { return toWorld()(own); }
  Vec toOwn(Vec world) const { return toWorld().inverse()(world); }
  virtual bool contains(Vec world) const;  // its own area holds the place
  // The part of the window that the containers above leave visible.
  Rect visibleWindow() const;

  // ---- stage
  bool isOnStage() const { return onStage_; }
  virtual void onEnter();  // first line of an override: the base's; it enters the children
  virtual void onExit();   // last line of an override: the base's

  // Observes until it leaves the stage; from init() or a constructor: as long as it lives.
  template <class T, class... P>
  void observe(std::string_view name, void (T::*method)(P...)) {
    observe(name, notifications::Observer(static_cast<T*>(this), method));
  }

  // ---- timers: on stage only, stand still while it is away, end with the node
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
  // As schedule, but ends when the node leaves the stage: for timers that onEnter starts.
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

  // ---- touches: one handler a node. The answer of touchBegan claims the touch.
  void takeTouches(int priority = 0, bool swallows = true);
  void refuseTouches();
  bool takesTouches() const { return takesTouches_; }
  void setTouchPriority(int priority);
  int touchPriority() const { return touchPriority_; }
  virtual bool touchBegan(const Touch&) { return false; }
  virtual void touchMoved(const Touch&) {}
  virtual void touchEnded(const Touch&) {}
  virtual void touchCancelled(const Touch&) {}
  // Scrolled containers take a touch over from whatever they hold once it has become a drag: that one is told
  // "cancelled", and the rest of the touch comes here. Who drags something itself keeps its touch.
  virtual bool takesOver(const Touch&) { return false; }
  virtual bool isDragging() const { return false; }
  virtual bool backKey() { return false; }  // true: handled

  // ---- drawing
  virtual void draw(Canvas&) {}  // its own picture, in its own space
  virtual bool hasPicture() const { return false; }
  virtual void visit(Canvas& canvas);  // itself and its children
  // What a person reads on it: labels and buttons answer, tests ask.
  virtual std::string shownText() const { return ""; }
  // Whether children outside its area are cut off, for drawing and touching.
  virtual bool clips() const { return false; }

 protected:
  virtual void addChild(const Ref<Node>& child);
  // Where a child's (0, 0) lies, from the lower-left corner.
  virtual Vec childOrigin() const { return {}; }
  virtual bool ignoresAnchor() const { return false; }
  virtual bool entersBeforeChildren() const { return false; }  // age of its touch handler
  void changedPlace();                                         // after whatever moves its picture or its children
  int drawnOpacity() const;                                    // with what is passed down

 private:
  friend class ActionRunner;
  friend class stage::Changer;
  void observe(std::string_view name, notifications::Observer observer);
  void scheduleTick(const timers::Tick& tick, float interval, int times, float firstDelay);
  void sortChildren() const;
  Transform toParent() const;
  void enter();
  void exit();
  void leaveForGood();  // exit, then drop the actions of the whole subtree
  void dropActions();

  Node* parent_ = nullptr;
  mutable std::vector<Ref<Node>> children_;
  mutable Transform world_;
  Vec position_, anchor_, scale_{1, 1};
  Size size_;
  float rotation_ = 0;
  Color color_;
  int z_ = 0, tag_ = -1, touchPriority_ = 0;
  unsigned place_ = 0, nextPlace_ = 0;  // order of adding, among equal z
  unsigned touchAge_ = 0;
  mutable bool sorted_ = true, worldKnown_ = false;
  bool visible_ = true, onStage_ = false, exiting_ = false, takesTouches_ = false, swallows_ = true,
       passesOpacity_ = false;
  ActionRunner* runner_ = nullptr;
  std::string name_;
  Ref<Object> userObject_;
  std::vector<timers::Tick> untilExit_;
  std::vector<std::pair<std::string, notifications::Observer>> observed_;  // until exit
};
