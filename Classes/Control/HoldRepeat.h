#pragma once
#include "engine/ui/widget.h"

// Options of a button that repeats its step while it is held:
//   HoldRepeat::on(*panel->get("addBtn"), {.wait = 1, .interval = 0.2f, .tap = HoldKind::OnRelease})
//       ->step = {this, &ReplenPop::changeNum};  // void changeNum(Widget* button)
struct HoldKind {
  float wait = 0.3f;      // seconds that a touch lasts before the repeats begin
  float interval = 0.1f;  // seconds between repeats; the first comes one interval after the wait; 0: no repeats
  // When a tap makes its single step. OnShortTouch: on release, if the wait is not over.
  enum Tap { OnPress, OnRelease, OnShortTouch } tap = OnShortTouch;
  bool cancelSteps = false;  // a touch that slides off counts as a release
};

// Makes the steps of a button that can be held. It is a child of the button and handles its touches.
class HoldRepeat : public Node {
 public:
  static HoldRepeat* on(Widget& button, const HoldKind& kind);
  explicit HoldRepeat(const HoldKind& kind) : kind_(kind) {}
  void onExit() override;

  void stop();  // ends the repeats of this touch, for example at a limit

  // The handlers take the button, or no argument.
  Call<Widget*> step;
  Call<Widget*> began, ended;  // when the touch begins, and when it ends on the button
  Call<Widget*> held;          // once, when the wait is over

 private:
  void touched(Widget* button, TouchEvent event);
  void waited();
  void repeat() { step(button()); }
  Widget* button() const { return as<Widget>(parent()); }

  HoldKind kind_;
  bool isLong_ = false;
};
