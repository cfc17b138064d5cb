/*
 * Turns the touches of a button into steps: a press starts a wait, the end of the wait starts the
 * repeats, and a release or a new press stops both.
 */
#include "Control/HoldRepeat.h"

HoldRepeat* HoldRepeat::on(Widget& button, const HoldKind& kind) {
  auto* hold = button.addNode(make<HoldRepeat>(kind));
  button.onTouch(hold, &HoldRepeat::touched);
  return hold;
}

void HoldRepeat::onExit() {
  stop();
  Node::onExit();
}

void HoldRepeat::stop() { unscheduleAll(); }

void HoldRepeat::touched(Widget* button, TouchEvent event) {
  if (event == TouchEvent::Moved) return;
  stop();
  if (event == TouchEvent::Began) {
    isLong_ = false;
    // Started before the handlers run, so that a stop() called in one of them also ends this wait.
    scheduleOnce(&HoldRepeat::waited, kind_.wait);
    began(button);
    if (kind_.tap == HoldKind::OnPress) step(button);
    return;
  }
  const bool lifted = event == TouchEvent::Ended;
  // A touch that was cancelled without a movement is a rejected tap (engine/scene/taps.h).
  const bool slidOff = !lifted && button->touchNow() != button->touchStart();
  const bool steps = kind_.tap == HoldKind::OnRelease || (kind_.tap == HoldKind::OnShortTouch && !isLong_);
  if (steps && (lifted || (kind_.cancelSteps && slidOff))) step(button);
  if (lifted) ended(button);
}

void HoldRepeat::waited() {
  isLong_ = true;
  if (kind_.interval > 0) schedule(&HoldRepeat::repeat, kind_.interval);
  held(button());
}
