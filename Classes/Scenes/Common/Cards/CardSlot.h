#pragma once
#include "Control/TapItem.h"

// What a CardSlot shows while it has no card.
struct CardSlotLook {
  const char* sign = "choose.png";  // picture over the figure; "": no picture
  bool pulses = true;
  const char* figure = "re_big_head.png";  // picture of a person; "": no picture
  float figureScale = 1;
};

// The part of CardSlot that does not depend on the type of card.
class CardSlotBase : public Node {
 public:
  void showEmpty(bool empty);  // shows or hides the figure and the sign

 protected:
  void build(const Ref<TapItem>& card, const TapItem::Handler& tap, const CardSlotLook& look);
  TapItem* card_ = nullptr;

 private:
  Node* cover_ = nullptr;
};

// The large card with which a screen works, centred on the node's position. While the slot is empty, a figure and a
// pulsing sign invite the player to choose a card. "Card" is CardItem, EquipBigItem, CoachBigItem ...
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
