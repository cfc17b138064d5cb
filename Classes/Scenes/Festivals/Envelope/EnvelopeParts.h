#pragma once
#include "Scenes/Common/Labels/ClubLabels.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "engine/ui/widgets.h"

// Two that were put by their left ends, as one line about the place.
inline void centrePair(Node& first, Node& second, float middle) {
  first.setX(middle - (first.width() + second.width()) / 2);
  putBehind(second, first);
}

inline NewPrivilegeLabel* addTitledName(Widget& on, const std::string& team, const Dictionary<HonourInfoVo>& titles,
                                        Vec place, float anchorX) {
  auto* name = on.addNode(make<NewPrivilegeLabel>(team, 20.0f), place.x, place.y);
  name->setHonourInfo(titles);
  name->setAnchor(anchorX, 0.5f);
  return name;
}
