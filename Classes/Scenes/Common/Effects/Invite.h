#pragma once
#include "engine/scene/actions.h"

// Animations that invite the player to tap something.

// Lets a node grow to its full size. If several nodes grow one after the other, "place" is the node's turn.
inline void growIn(Node& node, int place) {
  node.stopActions();
  node.setScale(0.8f);
  node.run(act::sequence({act::delay(0.04f * static_cast<float>(place)), act::backOut(act::scaleTo(0.25f, 1))}));
}

// Lets a box rock if it can be opened, and stops it otherwise.
inline void rock(Node& box, bool rocks, float degrees = 4) {
  box.stopActions();
  box.setRotation(0);
  if (rocks)
    box.run(act::forEver(act::sequence({act::rotateTo(0.2f, degrees), act::rotateTo(0.2f, -degrees),
                                        act::rotateTo(0.2f, degrees), act::rotateTo(0.2f, 0), act::delay(0.4f)})));
}

// Lets a node swell endlessly, from its usual scale "own" to "swell" times that; or stops it.
inline void pulse(Node& thing, bool pulses, float swell = 1.1f, float seconds = 0.5f, float own = 1) {
  thing.stopActions();
  thing.setScale(own);
  if (pulses) thing.run(act::forEver(act::sequence({act::scaleTo(seconds, swell * own), act::scaleTo(seconds, own)})));
}
