#pragma once
#include "engine/ui/widget.h"

// A button that steps again and again while it is held:
//   HoldRepeat::on(*panel->get("addBtn"), {.wait = 1, .interval = 0.2f, .tap = HoldKind::OnRelease})
//       ->step = {this, &ReplenPop::changeNum};  // void changeNum(Widget* button)
struct HoldKind {
  float wait = 0.3f;
  float interval = 0.1f;  // the first repeat comes so long after the wait; 0: nothing repeats
  // When the one step of a tap is made. A short touch: one that ends before the wait is over.
  enum Tap { OnPress, OnRelease, OnShortTouch } tap = OnShortTouch;
  bool cancelSteps = false;  // a touch that slides off counts as a release
};

// It lives in its button, whose touch handler it is.
class HoldRepeat : public Node {
 public:
  static HoldRepeat* on(Widget& button, const HoldKind& kind);
  explicit HoldRepeat(const HoldKind& kind) : kind_(kind) {}
  void onExit() override;

  void stop();  // no more repeats during this touch: a limit is reached

  // All get the button, or nothing.
  Call<Widget*> step;
  Call<Widget*> began, ended;  // before the first step; after the last, when the finger was lifted inside
  Call<Widget*> held;          // once, when the wait is over

 private:
  void touched(Widget* button, TouchEvent event);
  void waited();
  void repeat() { step(button()); }
  Widget* button() const { return as<Widget>(parent()); }

  HoldKind kind_;
  bool isLong_ = false;
};
