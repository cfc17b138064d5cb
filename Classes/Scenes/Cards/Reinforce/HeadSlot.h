#pragma once
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Cards/CardSmallItem.h"

// A slot for a player's small card. While it is empty, it shows a figure and a plus sign.
class HeadSlot : public CardSlot<CardSmallItem> {
 public:
  HeadSlot(const std::string& name, float scale, const TapItem::Handler& tap)
      : CardSlot(tap, {.sign = "add.png", .pulses = false, .figure = "re_head.png"}) {
    card().setName(name);
    card().setScale(scale);
  }

  void show(const PlayerInstanceVo* player) {  // null empties the slot
    CardSlot::show(player ? make<ConfigCardItem>(*player) : Ref<ConfigCardItem>());
  }
  long long playerId() const { return card().item() ? card().item()->playerVo.getId() : 0; }
};
