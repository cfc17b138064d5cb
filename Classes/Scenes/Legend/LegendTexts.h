/*
 * Looks up texts in two tables, filling in the arguments, and places labels.
 */
#pragma once
#include "Base/TextKey.h"
#include "engine/draw/label.h"

template <class... A>
std::string legendText(const char* key, const A&... arguments) {
  return TextKey{"match.xml", key}.text(arguments...);
}

template <class... A>
std::string legendResultText(const char* key, const A&... arguments) {
  return TextKey{"matchresult.xml", key}.text(arguments...);
}

/* The place is the label's vertical middle; an anchorX of 0 starts the text there, 1 ends it
   there. */
inline Label* addLegendLabel(Node& on, const std::string& text, float fontSize, Vec place, float anchorX = 0.5f,
                             Color color = colors::white) {
  Label* label = on.add(make<Label>(text, fontSize, color), place);
  label->setAnchor(anchorX, 0.5f);
  return label;
}
