/*
 * Adds a team's name with its honour titles to a widget, within a width of 240 and centred in
 * height on the given place; an anchorX of 0 starts the name there, 0.5 centres it.
 */
#pragma once
#include "Scenes/Common/Labels/ClubLabels.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Festivals/Shared/CentrePair.h"
#include "engine/ui/widgets.h"

inline NewPrivilegeLabel* addTitledName(Widget& on, const std::string& team, const Dictionary<HonourInfoVo>& titles,
                                        Vec place, float anchorX) {
  auto* name = on.addNode(make<NewPrivilegeLabel>(team, 20.0f), place.x, place.y);
  constexpr float kRoom = 240;
  name->setHonourInfo(titles);
  name->setRoom(kRoom);
  name->setAnchor(anchorX, 0.5f);
  return name;
}
