#pragma once
#include "engine/draw/label.h"
#include "engine/scene/layer.h"

enum class ControlEvent { TouchDown = 1, TouchUpInside = 32, TouchUpOutside = 64, ValueChanged = 256 };
enum class ControlState { Normal = 1, Highlighted = 2, Disabled = 4 };

// Base of buttons, sliders and edit boxes that can be anywhere in the scene tree. Controls take touches themselves, at
// their own priority; widgets (widget.h) get them from their layer.
class Control : public Node {
 public:
  Control();
  bool init() override;
  void setEnabled(bool enabled);
  bool isEnabled() const { return enabled_; }
  void setHighlighted(bool highlighted);
  bool isHighlighted() const { return highlighted_; }
  void setSelected(bool selected) { selected_ = selected; }
  bool isSelected() const { return selected_; }
  ControlState state() const;

  // A handler takes (control, event), (control) or nothing. An event can have several handlers.
  using Handler = Call<Control*, ControlEvent>;
  void on(ControlEvent event, const Handler& handler);
  void onTap(const Handler& handler) { on(ControlEvent::TouchUpInside, handler); }
  template <class U, class T, class... P>
  void on(ControlEvent event, U* to, void (T::*method)(P...)) {
    on(event, Handler(to, method));
  }
  template <class U, class T, class... P>
  void onTap(U* to, void (T::*method)(P...)) {
    on(ControlEvent::TouchUpInside, to, method);
  }
  void removeHandlers(ControlEvent event = ControlEvent::TouchUpInside);
  bool calls(const Handler& handler) const;  // whether it has this handler, for any event
  virtual void send(ControlEvent event);     // calls the handlers, even if the control is disabled

  bool touchBegan(const Touch& touch) override;
  void touchMoved(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;
  void touchCancelled(const Touch& touch) override;

 protected:
  virtual bool hit(Vec world) const;  // whether the point is inside the control, and the control is visible there
  virtual void changedLook() {}

 private:
  std::vector<std::pair<ControlEvent, Handler>> handlers_;
  bool enabled_ = true, highlighted_ = false, selected_ = false;
};

class ControlButton : public Control {
 public:
  explicit ControlButton(std::string_view normal = "", std::string_view highlighted = "",
                         std::string_view disabled = "");
  // A state without a picture or title of its own shows the normal one.
  void setPicture(std::string_view picture, ControlState state = ControlState::Normal);
  void setBackground(Ref<NineSlice> background, ControlState state);
  void setTitle(const std::string& text, std::string_view font = "", ControlState state = ControlState::Normal);
  std::string title() const;  // in the current state
  void setTitleOffset(Vec offset) { titleOffset_ = offset; }
  void setZooms(bool zooms) { zooms_ = zooms; }
  void setGrey(bool grey) override;  // affects only the present pictures and titles; later ones are in colour
  void draw(Canvas& canvas) override;
  std::string shownText() const override { return title(); }

 private:
  static int slot(ControlState state) {
    return state == ControlState::Normal ? 0 : state == ControlState::Highlighted ? 1 : 2;
  }
  Ref<NineSlice> backgrounds_[3];
  Ref<Node> titles_[3];
  Vec titleOffset_;
  bool zooms_ = false;
};

// A circular bar that takes no touches. The value, 0 to 1, is the part of the circle that the fill picture covers. It
// ends at the top, and grows anticlockwise.
class RingBar : public Node {
 public:
  RingBar(std::string_view track, std::string_view fill, std::string_view thumb = "");
  void setValue(float value);
  float value() const { return value_; }
  void draw(Canvas& canvas) override;

 private:
  Ref<Picture> pictures_[3];
  float value_ = 0;
};

class Slider : public Control {
 public:
  Slider(std::string_view track, std::string_view fill, std::string_view thumb);
  void setRange(float least, float most);
  void setValue(float value);  // sends ValueChanged, also if code calls it
  float value() const { return value_; }
  bool touchBegan(const Touch& touch) override;
  void touchMoved(const Touch& touch) override;
  bool isDragging() const override { return isHighlighted(); }
  void draw(Canvas& canvas) override;

 protected:
  bool hit(Vec world) const override;

 private:
  float share() const;
  void follow(Vec world);
  Ref<Picture> pictures_[3];
  float least_ = 0, most_ = 1, value_ = 0;
};
