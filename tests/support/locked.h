#pragma once
#include <algorithm>

#include "engine/scene/stage.h"
#include "sample/tour/seen.h"

// Describes a node that takes touches although a shade is over it, and the shade. Returns "" if there is none.
inline std::string takerUnderShade() {
  const Size window = stage::window();
  std::string found;
  for (const float x : {0.1f, 0.3f, 0.5f, 0.7f, 0.9f})
    for (const float y : {0.05f, 0.2f, 0.35f, 0.5f, 0.65f, 0.8f, 0.95f}) {
      const Vec place{x * window.width, y * window.height};
      touches::press(place);
      for (const Node* holder : seen::holders())
        if (const Node* shade = seen::shadeOver(*holder, place); shade && found.empty())
          found = seen::describe(*holder) + " below " + seen::describe(*shade);
      touches::cancel();
    }
  return found;
}

// Whether something that is over everything takes all touches: the loading indicator, or a shade that nobody removed.
inline bool isTouchLocked() {
  constexpr int kIndicator = -1000000;
  touches::press({1, 1});
  const bool locked =
      std::ranges::any_of(touches::claimers(), [](const Node* node) { return node->touchPriority() < kIndicator; });
  touches::cancel();
  return locked;
}
