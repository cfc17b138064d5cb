#pragma once
#include "engine/scene/node.h"

// An opponent's value, shown below his block: "12.34k" in digits between two pictures. The node's position is the
// middle of the number, or its decimal point.
class TacticalValue : public Node {
 public:
  explicit TacticalValue(long long value);
};
