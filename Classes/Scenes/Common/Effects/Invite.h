#pragma once
#include "engine/scene/actions.h"

// How things of the home screen invite to be tapped.

// It grows into its place when the player comes; "place" is its turn.
inline void growIn(Node& node, int place) {
  node.stopActions();
  node.setScale(0.8f);
  node.run(act::sequence({act::delay(0.04f * static_cast<float>(place)), act::backOut(act::scaleTo(0.25f, 1))}));
}

// A box that waits to be opened rocks; the others stand still.
inline void rock(Node& box, bool rocks, float degrees = 4) {
  box.stopActions();
  box.setRotation(0);
  if (rocks)
    box.run(act::forEver(act::sequence({act::rotateTo(0.2f, degrees), act::rotateTo(0.2f, -degrees),
                                        act::rotateTo(0.2f, degrees), act::rotateTo(0.2f, 0), act::delay(0.4f)})));
}

// It swells for ever, from its own scale to so much of it; or rests.
inline void pulse(Node& thing, bool pulses, float swell = 1.1f, float seconds = 0.5f, float own = 1) {
  thing.stopActions();
  thing.setScale(own);
  if (pulses) thing.run(act::forEver(act::sequence({act::scaleTo(seconds, swell * own), act::scaleTo(seconds, own)})));
}
