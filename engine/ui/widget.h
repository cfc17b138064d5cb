#pragma once
#include "engine/draw/label.h"
#include "engine/scene/layer.h"

// Ended: the finger was lifted inside the widget.
enum class TouchEvent { Began = 0, Moved = 1, Ended = 2, Cancelled = 3 };

// A part of a screen that comes from a layout file (loadLayout() in layout.h), or is built like one. Widgets get
// touches from the WidgetLayer that contains them: the frontmost touchable widget under the finger gets the touch.
class Widget : public Node {
 public:
  Widget();

  // Searches by name: the widgets directly below first, then deeper. get() never returns null: for a missing widget it
  // creates a hidden one, and writes a line to the log. find() (of Node) returns null; it is for widgets that may be
  // absent.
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
  Widget* widgetByTag(int tag) const;    // searches the widgets directly below first, then deeper
  std::vector<Widget*> widgets() const;  // directly below, in drawing order

  // Returns the area that its visible widgets cover, in its own coordinates. The widget itself and containers without a
  // picture are left out, since they may be as large as the canvas of the layout editor.
  Rect shownBox() const;

  // Adds a node that does not belong to the widget tree: widgetByTag() does not find it, and removeAll() keeps it.
  template <class T>
  T* addNode(const Ref<T>& child, float x = 0, float y = 0, int z = 0, int tag = -1) {
    T* added = add(child, Vec{x, y}, z, tag);
    if (added) markPlain(*added);
    return added;
  }
  void removeAll() override;  // removes widgets only

  void setTouchable(bool touchable) { touchable_ = touchable; }
  bool isTouchable() const { return touchable_; }
  virtual void setBright(bool bright) { bright_ = bright; }  // false: looks disabled
  bool isBright() const { return bright_; }
  void setEnabled(bool enabled) {
    setTouchable(enabled);
    setBright(enabled);
  }

  // The function is called when the finger is lifted inside the widget. It takes the widget, or no argument.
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
  bool calls(const Call<Widget*>& handler) const { return tap_ == handler; }  // whether a tap calls this handler
  void sendTouch(TouchEvent event);  // calls the handlers as a touch does, even if the widget is not touchable

  // Points of the window: where the finger came down, and where it is now or was lifted.
  Vec touchStart() const { return start_; }
  Vec touchNow() const { return now_; }

  // ---- called by the WidgetLayer
  virtual bool hit(Vec world) const { return contains(world); }
  virtual void pressed(const Touch& touch);
  virtual void dragged(const Touch& touch);
  virtual void released(const Touch& touch, bool inside);
  virtual void cancelledTouch(const Touch& touch);
  // Returns whether a child can be seen and touched at all. Scrolling containers return false for those outside their
  // area.
  virtual bool reaches(const Node&) const { return true; }
  // Called for each touch of a widget inside this one. Returns true to take the touch over; the other widget then gets
  // cancelledTouch().
  virtual bool watchChild(const Touch&, TouchEvent, Widget&) { return false; }

 protected:
  virtual void look(bool) {}  // called when the widget is pressed or released: buttons change their picture
  bool isPlain(const Node& child) const;
  void addChild(const Ref<Node>& child) override;
  // Calls the handler of onTouch(), but not that of onTap().
  void reportTouch(TouchEvent event) { touch_(this, event); }
  Color drawnColor() const;  // including the opacity that its ancestors pass on

 private:
  void markPlain(Node& child);
  Widget* standIn(const std::string& name, const Ref<Widget>& made);

  bool touchable_ = false, bright_ = true;
  Call<Widget*> tap_;
  Call<Widget*, TouchEvent> touch_;
  Vec start_, now_;
  std::vector<const Node*> plain_;
};

// A layer that contains widgets and gives them their touches. It has one touch handler for all of them.
class WidgetLayer : public Layer {
 public:
  explicit WidgetLayer(int priority = 0, bool swallows = true);
  bool touchBegan(const Touch& touch) override;
  void touchMoved(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;
  void touchCancelled(const Touch& touch) override;
  bool isDragging() const override { return touched_ && touched_->isDragging(); }
  Widget* touched() const { return touched_.get(); }  // the widget that has the current touch, or null

 private:
  Weak<Widget> touched_;
};
