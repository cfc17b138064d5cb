/*
 * Draws a card as sprites on one ground sprite. Setting an item clears the ground and rebuilds it,
 * as a face or as a back, with the number and suit on top. Touches exchange only the ground's
 * picture, so the signs stay in place, and the tap itself is left to the base class.
 */
#include "Scenes/Draws/CapriceCard/CapriceCardCardItem.h"

#include "Scenes/Common/Labels/InLine.h"
#include "Util/Phone/AuditUtil.h"

namespace {

// Card numbers continue after the ace, which is 14.
constexpr int kThree = 3, kJack = 11, kTwo = 15, kSmallJoker = 16, kBigJoker = 17;

}  // namespace

CapriceCardCardItem::CapriceCardCardItem() : ground_(add(make<Sprite>("cc_card_bg1.png"))) {
  ground_->setAnchor(0, 0);
  setSize(ground_->size());
}

// A null item clears the signs and the picture but leaves the ground with the image it had last.
void CapriceCardCardItem::setConfigData(const Ref<CapriceCardConfigItem>& item) {
  constexpr float kFaceInset = 0, kBackInset = 10;
  ground_->removeAll();
  item_ = item;
  if (!item) return;
  const bool lit = item->getSelected();
  ground_->setY(lit ? -5 : 0);
  if (lit)
    addFace();
  else
    showBack(item->getCombine() ? Released : Plain);
  addSigns(lit ? kFaceInset : kBackInset);
}

void CapriceCardCardItem::showBack(Back back) {
  ground_->load(formatted("cc_card_back%d_%d.png", item_->card.getquality(), static_cast<int>(back)));
}

void CapriceCardCardItem::addFace() {
  constexpr float kPictureHeight = 300;
  constexpr int kNew = 1;
  const CapriciousCardMapVo& card = item_->card;
  ground_->load(formatted("cc_card_bg%d.png", card.getquality()));
  const Vec middle = ground_->size().middle();
  auto* picture = ground_->add(make<Sprite>(AuditUtil::getInstance()->getCapriceCard(card.getIcon())), middle);
  // A picture without height keeps its own scale, which avoids a division by zero.
  if (picture->height() > 0) picture->setScale(kPictureHeight / picture->height());
  ground_->add(make<Sprite>("cc_nane_bg.png"), middle - Vec{0, 121});
  addText(*ground_, card.getName(), middle - Vec{0, 121}, {.size = 22, .color = colors::yellow, .anchor = 0.5f});
  if (card.getCardStatus() == kNew) ground_->add(make<Sprite>("cc_new.png"), middle + Vec{52, 99})->setRotation(90);
}

// Shows the card's number and suit in the corner.
void CapriceCardCardItem::addSigns(float inset) {
  const int number = item_->card.getNumber(), suit = item_->card.getSuit();
  const Vec corner = ground_->size().middle() + Vec{inset, -inset};
  if (number == kBigJoker || number == kSmallJoker) {
    ground_->add(make<Sprite>(formatted("cc_type_%d_1.png", number == kBigJoker ? 5 : 6)), corner + Vec{-87, 78});
  } else if (number >= kThree && number <= kTwo) {
    // The atlas is addressed by characters from '0', which stands for the three: a jack (11)
    // becomes '8' and a two (15) becomes '<'.
    const std::string sign(1, static_cast<char>('0' + number - kThree));
    auto* label = ground_->add(make<AtlasLabel>(sign, suit % 2 ? "cc_new_num2.png" : "cc_new_num1.png", 30.0f, 19.0f),
                               corner + Vec{-86, 129});
    label->setAnchor(0.5f, 0.5f);
    label->setScale(1.2f);
    ground_->add(make<Sprite>(formatted("cc_type_%d_%d.png", suit, number < kJack ? 1 : 2)), corner + Vec{-87, 98});
  }
}

bool CapriceCardCardItem::touchBegan(const Touch& touch) {
  if (!TapItem::touchBegan(touch)) return false;
  if (item_ && item_->getCombine()) showBack(Pressed);
  return true;
}

// Relies on Combine not being set for a selected item, or a touch would replace its face by a
// back.
void CapriceCardCardItem::touchMoved(const Touch&) {
  if (item_ && item_->getCombine()) showBack(Released);
}

// The released back returns before the base class handles the end of the touch.
void CapriceCardCardItem::touchEnded(const Touch& touch) {
  touchMoved(touch);
  TapItem::touchEnded(touch);
}

void CapriceCardCardItem::touchCancelled(const Touch& touch) { touchMoved(touch); }
