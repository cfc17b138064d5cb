#pragma once
#include "engine/scene/node.h"

// Recognises a movement across other nodes, such as a swipe between pages. It sees touches without swallowing them.
// Once isGesture() returns true, it alone gets the rest of the touch, and all others get touchCancelled(). isGesture()
// is not called while another node that has the touch is dragging something (isDragging()).
class Gesture : public Node {
 public:
  virtual bool isGesture(const Touch& touch, bool onControl) = 0;  // "onControl": another node has swallowed the touch
};
