/*
 * Plays the start animation and passes its end on to the callback, which must be set before
 * show().
 */
#include "Scenes/Games/Shared/Starter.h"

#include "Scenes/Common/Effects/FreshArmature.h"

bool Starter::init() {
  armature_ = add(freshArmature("starter"));
  armature_->onMovement({this, &Starter::showEnd});
  return true;
}

void Starter::show() { armature_->play("start"); }

void Starter::showEnd(const MovementEvent& event) {
  if (event.kind != MovementEvent::Complete) return;
  // The call runs on a copy, since the callback may remove this node and end_ with it.
  const auto end = end_;
  end(this);
}
