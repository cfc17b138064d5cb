/*
 * Builds a slot from a card and one cover node that holds the figure and the sign, so a single
 * visibility switch changes between empty and filled. build() must come before showEmpty(),
 * because it creates the cover.
 */
#include "Scenes/Common/Cards/CardSlot.h"

#include "Scenes/Common/Effects/PulsingSign.h"

void CardSlotBase::build(const Ref<TapItem>& card, const TapItem::Handler& tap, const CardSlotLook& look) {
  card_ = add(card);
  card_->setName("bigCard");
  card_->setSelectorWithTarget(tap);
  cover_ = add(make<Node>());
  if (*look.figure) cover_->add(make<Sprite>(look.figure))->setScale(look.figureScale);
  if (!*look.sign) return;
  cover_->add(look.pulses ? Ref<Sprite>(make<PulsingSign>(look.sign)) : make<Sprite>(look.sign))->setName("choose");
}

void CardSlotBase::showEmpty(bool empty) { cover_->setVisible(empty); }
