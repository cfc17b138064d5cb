/*
 * Gives the engine tests a scene on the null graphics device, in which the test itself steps the
 * time. Touches enter as press, move and lift, and a Listener attached to a widget or control
 * notes what arrives as characters. The test takes and compares them; taking empties the record,
 * so each check covers only what came since the last.
 */
#pragma once
#include <gtest/gtest.h>

#include <utility>

#include "engine/draw/canvas.h"
#include "engine/scene/stage.h"
#include "engine/ui/controls.h"
#include "engine/ui/widgets.h"

// A window with a widget layer on it, and a finger.
class UiKit : public ::testing::Test {
 protected:
  UiKit() {
    graphics::open(graphics::Device::Null);
    stage::open(640, 1000);
    scene_ = make<Scene>();
    layer_ = scene_->add(make<WidgetLayer>());
    stage::run(scene_);
    frames(1);
  }
  ~UiKit() override {
    // The finger lets go and the scene is released before the stage closes; graphics, opened
    // first, closes last.
    touches::cancel();
    scene_ = {};
    stage::close();
    graphics::close();
  }
  static void frames(int count, float seconds = 1 / 60.0f) {
    for (int i = 0; i < count; ++i) stage::step(seconds);
  }
  static void tap(Vec place) {
    touches::press(place);
    touches::lift(place);
  }
  // Slowly enough not to fling: the finger rests before it lifts.
  static void drag(Vec from, Vec to) {
    touches::press(from);
    for (int i = 1; i <= 10; ++i) {
      touches::move(from + (to - from) * (static_cast<float>(i) / 10));
      frames(1);
    }
    frames(20);
    touches::lift(to);
    frames(60);
  }
  Ref<Scene> scene_;
  WidgetLayer* layer_;
};

// Records the events that reach it.
struct Listener : Object {
  std::string heard;
  Node* last = nullptr;
  void touch(Widget* widget, TouchEvent event) {
    last = widget;
    // A tap reads 02, a touch lifted outside the widget 03.
    heard += static_cast<char>('0' + static_cast<int>(event));
  }
  void tap(Widget* widget) {
    last = widget;
    heard += 't';
  }
  void control(Control* control) {
    last = control;
    heard += 'c';
  }
  std::string take() { return std::exchange(heard, ""); }
};

inline Ref<Panel> panel(float width, float height, float x = 0, float y = 0) {
  auto made = make<Panel>(width, height);
  made->setPosition(x, y);
  return made;
}
