#pragma once
#include "engine/scene/node.h"

// A movement over whatever lies there, such as the swipe from page to page. It claims touches and swallows none. Once a
// touch has become the gesture, nobody else has it: all others are told "cancelled". Who drags something keeps it.
class Gesture : public Node {
 public:
  virtual bool isGesture(const Touch& touch, bool onControl) = 0;  // on a control: somebody has swallowed the touch
};
