#pragma once
#include "engine/scene/node.h"

// Scales a node to this width. A node without a width, such as a missing picture, stays as it is.
inline void scaleToWidth(Node& node, float width) {
  if (node.width() > 0) node.setScale(width / node.width());
}

// For names and other texts of any length: makes the node smaller than usual only if it is wider than "room". 0 (the
// width of a missing picture) counts as enough room.
inline void shrinkToWidth(Node& node, float room, float usualScale = 1) {
  const bool narrow = room > 0 && node.width() * usualScale > room;
  node.setScale(narrow ? room / node.width() : usualScale);
}

// Makes a count fit the small plate behind it.
inline void keepOnPlate(Node& count, const Node& plate) {
  constexpr float kMargins = 14;  // sum of the left and the right margin
  shrinkToWidth(count, plate.width() - kMargins);
}
