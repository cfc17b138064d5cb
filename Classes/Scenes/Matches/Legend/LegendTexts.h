#pragma once
#include "Scenes/Common/Labels/InLine.h"
#include "engine/draw/label.h"

inline Label* addLegendLabel(Node& on, const std::string& text, float fontSize, Vec place, float anchorX = 0.5f,
                             Color color = colors::white) {
  return addAnchored(on, make<Label>(text, fontSize, color), place, anchorX);
}
