/*
 * Turns a finished touch into callbacks for a swipe down, tapped boxes, or a plain lift when there
 * are no boxes; boxes are dropped on exit, so they must be added again after each entry.
 */
#include "Scenes/Draws/FlipCards/TouchLayer.h"

#include <algorithm>

void TouchLayer::onEnter() {
  Layer::onEnter();
  takeTouches(2);
}

void TouchLayer::onExit() {
  boxes_.clear();
  Layer::onExit();
}

void TouchLayer::touchEnded(const Touch& touch) {
  constexpr float kLeast = 8;
  const Ref<TouchLayer> held(this);  // the callback may remove this layer
  // A callback that takes the layer off stage clears boxes_, so the loop runs over a copy.
  const std::vector boxes = boxes_;
  if (touch.start.y - touch.now.y > kLeast) callback_(SwipedDown, 0);
  for (const Ref<Node>& box : boxes)
    if (box->contains(touch.start) && box->contains(touch.now)) callback_(BoxTapped, box->tag());
  if (boxes.empty()) callback_(Lifted, 0);
}

bool TouchLayer::AddTouchingBox(Node* box) {
  if (!isOnStage() || !box || std::find(boxes_.begin(), boxes_.end(), box) != boxes_.end()) return false;
  boxes_.emplace_back(box);
  return true;
}

bool TouchLayer::InitWithTouchingBoxArray(const std::vector<Ref<Node>>& boxes) {
  if (!isOnStage() || !boxes_.empty()) return false;
  boxes_ = boxes;
  return true;
}
