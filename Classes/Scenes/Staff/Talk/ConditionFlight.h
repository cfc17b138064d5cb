#pragma once
#include "engine/scene/node.h"

// A condition's arrow flies from its mark to the middle of the window, turns to the new condition or only wavers, and
// lands on another mark.
struct ConditionFlight {
  int before, after;
  Vec from, middle, to;  // in the space of the node that it plays on

  // False, and nothing is called, when a picture is missing.
  bool play(Node& on, const Call<Node*>& landed) const;
};
