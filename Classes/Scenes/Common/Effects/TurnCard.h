#pragma once
#include "engine/scene/actions.h"

// Turns a card over: "from" turns about its vertical axis until its edge is seen, then "to" appears.
//   turnCard(*back, *face);              // at once, in 0.3 seconds
//   turnCard(*face, *back, 0.2f, 0.5f);  // after 0.2 seconds, in half a second
inline void turnCard(Node& from, Node& to, float delay = 0, float seconds = 0.3f) {
  const float half = seconds / 2;
  to.setVisible(false);
  from.run(act::sequence({act::delay(delay), act::turnCard(half, 0, 90), act::hide()}));
  to.run(act::sequence({act::delay(delay + half), act::show(), act::turnCard(half, 270, 90)}));
}
