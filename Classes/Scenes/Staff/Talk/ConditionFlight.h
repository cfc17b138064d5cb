#pragma once
#include "engine/scene/node.h"

// The animation of a player's condition: an arrow flies from a mark to the middle of the window, turns to the new
// condition or only wavers, and lands on another mark.
struct ConditionFlight {
  int before, after;
  Vec from, middle, to;  // in coordinates of the node "on"

  // Returns false, and never calls "landed", if a picture is missing.
  bool play(Node& on, const Call<Node*>& landed) const;
};
