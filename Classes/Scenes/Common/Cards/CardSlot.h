#pragma once
#include "Control/TapItem.h"

struct CardSlotLook {
  const char* sign = "choose.png";  // "": none
  bool pulses = true;
  const char* figure = "re_big_head.png";  // "": none
  float figureScale = 1;
};

// The part of a CardSlot that does not depend on its card.
class CardSlotBase : public Node {
 public:
  void showEmpty(bool empty);  // the figure and the sign over the card

 protected:
  void build(const Ref<TapItem>& card, const TapItem::Handler& tap, const CardSlotLook& look);
  TapItem* card_ = nullptr;

 private:
  Node* cover_ = nullptr;
};

// The place of the large card that a screen works on, with its middle at the slot's position. While it is empty a
// figure and a pulsing sign ask for a choice. For CardItem, EquipBigItem, CoachBigItem ...
//   slot_ = add(make<CardSlot<CardItem>>(TapItem::Handler(this, &Panel::bigCardCallback)), 145, top - 278);
//   void Panel::bigCardCallback() {
//     auto list = make<ReinforceListLayer>();
//     list->setPromoteCardList(playerId_);
//     list->chooseOne({this, &Panel::showPlayer});
//   }
//   void Panel::showPlayer(long long id) { slot_->show(make<ConfigCardItem>(player)); }
template <class Card>
class CardSlot : public CardSlotBase {
 public:
  explicit CardSlot(const TapItem::Handler& tap = {}, const CardSlotLook& look = {}) { build(make<Card>(), tap, look); }

  Card& card() const { return *static_cast<Card*>(card_); }
  template <class Item>
  void show(const Ref<Item>& item) {
    card().setConfigData(item);
    showEmpty(!item);
  }
  void clear() {
    card().setConfigData({});
    showEmpty(true);
  }
};
