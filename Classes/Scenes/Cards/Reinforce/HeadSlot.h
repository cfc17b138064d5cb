#pragma once
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Cards/CardSmallItem.h"

// The place of a player on a small card, with a figure and a plus while nobody is chosen.
class HeadSlot : public CardSlot<CardSmallItem> {
 public:
  HeadSlot(const std::string& name, float scale, const TapItem::Handler& tap)
      : CardSlot(tap, {.sign = "add.png", .pulses = false, .figure = "re_head.png"}) {
    card().setName(name);
    card().setScale(scale);
  }

  void show(const PlayerInstanceVo* player) {  // none empties it
    CardSlot::show(player ? make<ConfigCardItem>(*player) : Ref<ConfigCardItem>());
  }
  long long playerId() const { return card().item() ? card().item()->playerVo.getId() : 0; }
};
