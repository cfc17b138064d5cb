#pragma once
#include "engine/scene/actions.h"

// What invites to be tapped grows into its place when the player comes; "place" is its turn.
inline void growIn(Node& node, int place) {
  node.stopActions();
  node.setScale(0.8f);
  node.run(act::sequence({act::delay(0.04f * static_cast<float>(place)), act::backOut(act::scaleTo(0.25f, 1))}));
}
