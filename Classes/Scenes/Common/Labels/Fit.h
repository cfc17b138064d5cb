#pragma once
#include "engine/scene/node.h"

// A node without a width, as a missing picture, stays as it is.
inline void scaleToWidth(Node& node, float width) {
  if (node.width() > 0) node.setScale(width / node.width());
}

// For names and other texts of any length: smaller than usual only when the room is too narrow. A missing picture has
// none to fit into.
inline void shrinkToWidth(Node& node, float room, float usualScale = 1) {
  const bool narrow = room > 0 && node.width() * usualScale > room;
  node.setScale(narrow ? room / node.width() : usualScale);
}

// A count on the small plate that lies under it.
inline void keepOnPlate(Node& count, const Node& plate) {
  constexpr float kMargins = 14;  // left and right together
  shrinkToWidth(count, plate.width() - kMargins);
}
