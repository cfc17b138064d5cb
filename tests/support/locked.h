#pragma once
#include <algorithm>

#include "engine/scene/node.h"
#include "engine/scene/touch.h"

// Whether something that is over everything takes all touches: the loading indicator, or a shade that nobody removed.
inline bool isTouchLocked() {
  constexpr int kIndicator = -1000000;
  touches::press({1, 1});
  const bool locked =
      std::ranges::any_of(touches::claimers(), [](const Node* node) { return node->touchPriority() < kIndicator; });
  touches::cancel();
  return locked;
}
