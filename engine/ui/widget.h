#pragma once
#include "engine/draw/label.h"
#include "engine/scene/layer.h"

enum class TouchEvent { Began = 0, Moved = 1, Ended = 2, Cancelled = 3 };  // ended: lifted inside

// Part of a screen that comes from a layout export, or is built like one. Widgets take touches through the WidgetLayer
// above them: the frontmost touchable one under the finger gets the touch.
class Widget : public Node {
 public:
  Widget();

  // By name, among the widgets directly below, then deeper. get() never fails: for a missing widget it gives a hidden
  // stand-in and one line in the log. find() (of Node) gives none, for widgets that may be absent.
  template <class T = Widget>
  T* get(std::string_view name) {
    if (T* found = find<T>(name)) return found;
    return static_cast<T*>(standIn(std::string(name), make<T>()));
  }
  template <class T = Widget>
  T* get(int tag) {
    if (T* found = as<T>(widgetByTag(tag))) return found;
    return static_cast<T*>(standIn("tag " + std::to_string(tag), make<T>()));
  }
  Widget* widgetByTag(int tag) const;    // among the widgets directly below, then deeper
  std::vector<Widget*> widgets() const;  // directly below, in drawing order

  // What its visible widgets cover, in its own space. Neither a layout's root counts nor a container without a
  // picture: they may be as large as the editor's canvas.
  Rect shownBox() const;

  // A child that is no part of the widget tree: tags are looked up apart, and removeAll() leaves it.
  template <class T>
  T* addNode(const Ref<T>& child, float x = 0, float y = 0, int z = 0, int tag = -1) {
    T* added = add(child, Vec{x, y}, z, tag);
    if (added) markPlain(*added);
    return added;
  }
  void removeAll() override;  // the widgets

  void setTouchable(bool touchable) { touchable_ = touchable; }
  bool isTouchable() const { return touchable_; }
  virtual void setBright(bool bright) { bright_ = bright; }  // not bright: looks disabled
  bool isBright() const { return bright_; }
  void setEnabled(bool enabled) {
    setTouchable(enabled);
    setBright(enabled);
  }

  // The usual handler: the finger was lifted inside. It gets the widget, or nothing.
  template <class U, class T, class... P>
  void onTap(U* to, void (T::*method)(P...)) {
    tap_ = Call<Widget*>(to, method);
    touchable_ = true;
  }
  template <class U, class T, class... P>
  void onTouch(U* to, void (T::*method)(P...)) {
    touch_ = Call<Widget*, TouchEvent>(to, method);
    touchable_ = true;
  }
  void noTouch() { tap_ = {}, touch_ = {}; }
  bool calls(const Call<Widget*>& handler) const { return tap_ == handler; }  // by a tap
  void sendTouch(TouchEvent event);                                           // as a finger does, whatever the state

  // Where the finger came down, and where it is or was lifted, in window points.
  Vec touchStart() const { return start_; }
  Vec touchNow() const { return now_; }

  // ---- what the widget layer calls
  virtual bool hit(Vec world) const { return contains(world); }
  virtual void pressed(const Touch& touch);
  virtual void dragged(const Touch& touch);
  virtual void released(const Touch& touch, bool inside);
  virtual void cancelledTouch(const Touch& touch);
  // Whether a child can be seen and touched at all: scrolled containers leave out what lies outside.
  virtual bool reaches(const Node&) const { return true; }
  // A child's touch as the containers above see it: true takes it over, and the child gets "cancelled".
  virtual bool watchChild(const Touch&, TouchEvent, Widget&) { return false; }

 protected:
  virtual void look(bool) {}  // pressed or not: buttons change their picture
  bool isPlain(const Node& child) const;
  void addChild(const Ref<Node>& child) override;
  void reportTouch(TouchEvent event) { touch_(this, event); }  // to the touch handler, never as a tap
  Color drawnColor() const;                                    // with the opacity that is passed down

 private:
  void markPlain(Node& child);
  Widget* standIn(const std::string& name, const Ref<Widget>& made);

  bool touchable_ = false, bright_ = true;
  Call<Widget*> tap_;
  Call<Widget*, TouchEvent> touch_;
  Vec start_, now_;
  std::vector<const Node*> plain_;
};

// Hosts a tree of widgets with one touch handler.
class WidgetLayer : public Layer {
 public:
  explicit WidgetLayer(int priority = 0, bool swallows = true);
  bool touchBegan(const Touch& touch) override;
  void touchMoved(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;
  void touchCancelled(const Touch& touch) override;
  bool isDragging() const override { return touched_ && touched_->isDragging(); }
  Widget* touched() const { return touched_.get(); }  // who has the touch that is down

 private:
  Weak<Widget> touched_;
};
