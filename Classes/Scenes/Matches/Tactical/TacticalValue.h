#pragma once
#include "engine/scene/node.h"

// What an opponent is worth, below his block: "12.34k" in digits between two pictures. Its place is the middle, or with
// a fraction the point.
class TacticalValue : public Node {
 public:
  explicit TacticalValue(long long value);
};
