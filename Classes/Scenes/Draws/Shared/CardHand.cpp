/*
 * Lays out five cards, two pairs of buttons and their prices, and brings them all in line with a
 * DealVo on each show(). The two buttons of a pair share one place, so only one of them may be
 * shown at a time. Taps change nothing in the deal: they go to the owner through onStart,
 * onExchange and onComplete, and the owner calls show() again with the new state.
 */
#include "Scenes/Draws/Shared/CardHand.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

// Multiplies the price of the right button, so it has to match the 5 that tiaozhanFiveBtn() sends.
constexpr int kDeals = 5;
constexpr float kLeftButton = 160, kRightButton = 480;

float windowMiddle() { return LayoutHelp::getInstance()->getWinHeight() / 2; }

void switchButton(Button& button, bool shown) {
  button.setVisible(shown);
  button.setTouchable(shown);
}

}  // namespace

CardHand::CardHand(const HandLook& look) : look_(look) {
  const Vec places[] = {{120, look.upperRow}, {320, look.upperRow}, {520, look.upperRow}, {220, -125}, {420, -125}};
  // The number is taken before the card is added, so the cards get 1 to 5 in the order of the
  // places. show() looks up the deal by these numbers.
  for (const Vec& place : places)
    cards_.push_back(add(look.card(static_cast<int>(cards_.size()) + 1), place + Vec{0, windowMiddle()}));
  one_ = addButton("deal one", make<Button>("rio_btn3_1t.png", "rio_btn3_2t.png"), kLeftButton, &CardHand::tiaozhanBtn);
  five_ = addButton("deal five", make<Button>("rio_btn4_1t.png", "rio_btn4_2t.png"), kRightButton,
                    &CardHand::tiaozhanFiveBtn);
  exchange_ = addButton("exchange", make<Button>("rio_btn5_1t.png", "rio_btn5_2t.png", "rio_btn5_3t.png"), kLeftButton,
                        &CardHand::exchangeBtn);
  complete_ =
      addButton("complete", make<Button>("rio_btn6_1t.png", "rio_btn6_2t.png"), kRightButton, &CardHand::completeBtn);
  switchButton(*exchange_, false);
  switchButton(*complete_, false);
  left_ = addPrice(kLeftButton);
  right_ = addPrice(kRightButton);
}

Button* CardHand::addButton(const char* name, const Ref<Button>& button, float x, void (CardHand::*tap)()) {
  button->setName(name);
  button->onTap(this, tap);
  return add(button, x, windowMiddle() - 270);
}

// The ticket slot and the diamond label lie at the same place and both start hidden; showPrice()
// later shows one of them.
CardHand::Price CardHand::addPrice(float x) {
  constexpr Color kOrange{255, 132, 0};
  const Vec place{x, windowMiddle() - 310};
  const Price price{add(make<Widget>(), place),
                    addNode(make<LabelCoin>("0", 20.0f, Currency::Diamond), place.x, place.y), x};
  price.diamonds->setColor(kOrange);
  price.tickets->setVisible(false);
  price.diamonds->setVisible(false);
  return price;
}

void CardHand::show(const DealVo& deal) {
  const int hand = deal.getOlympicesStatus();
  for (DealtCard* card : cards_) {
    const RioPokerVo* dealt = deal.proDic.at(card->place());
    if (dealt && dealt->getPro() > 0)
      card->deal(dealt->getPro(), hand == DealVo::CanExchange);
    else
      card->reset(true);
  }
  // Runs after all cards have their faces. The count includes the card itself, hence more than 1:
  // with faces 3, 7, 3, 5, 9 both threes count 2 and are marked, while the 7 counts 1.
  for (DealtCard* card : cards_) {
    int same = 0;
    for (auto [place, dealt] : deal.proDic) same += dealt.getPro() == card->face();
    card->setSame(card->face() > 0 && same > 1);
  }
  // For a status outside this range the cards are already updated, but buttons and prices stay as
  // they were.
  if (hand < DealVo::NoHand || hand > DealVo::CanOnlyFinish) return;
  switchButton(*one_, hand == DealVo::NoHand);
  switchButton(*five_, hand == DealVo::NoHand);
  switchButton(*exchange_, hand != DealVo::NoHand);
  exchange_->setEnabled(hand == DealVo::CanExchange);
  switchButton(*complete_, hand != DealVo::NoHand);
  showPrices(deal);
}

// Hides everything first, so a status without a price shows none. Each button is judged alone: at
// 1 ticket or 20 diamonds a deal and 3 tickets held, the left one shows 1 ticket, and the right
// one, which needs 5, shows 100 diamonds.
void CardHand::showPrices(const DealVo& deal) {
  for (const Price& price : {left_, right_}) {
    price.tickets->setVisible(false);
    price.diamonds->setVisible(false);
  }
  if (deal.getOlympicesStatus() == DealVo::NoHand) {
    showPrice(left_, false, deal.getStartPropNum(), deal.getPropNum1(), deal.getStartDiamond());
    showPrice(right_, false, kDeals * deal.getStartPropNum(), deal.getPropNum1(), kDeals * deal.getStartDiamond());
  } else if (deal.getOlympicesStatus() == DealVo::CanExchange) {
    showPrice(left_, true, deal.getChangePropNum(), deal.getPropNum2(), deal.getChangeDiamond());
  }
}

void CardHand::showPrice(const Price& price, bool exchange, int tickets, int held, int diamonds) {
  // look_.showPrice() adds to the slot, so the old price has to go first.
  price.tickets->removeAll();
  look_.showPrice(*price.tickets, exchange, tickets);
  price.diamonds->setText(std::to_string(diamonds));
  // Needs the new text, since the width depends on it: around 160, a label 60 wide starts at 130.
  price.diamonds->setX(price.middle - price.diamonds->width() / 2);
  price.tickets->setVisible(held >= tickets);
  price.diamonds->setVisible(held < tickets);
}

void CardHand::exchangeBtn() {
  // A turning card has not settled on a side yet, so the tap is ignored.
  if (std::ranges::count(cards_, DealtCard::Turning, &DealtCard::state) > 0) return;
  std::string places;
  for (const DealtCard* card : cards_)
    if (card->state() == DealtCard::FaceDown) places += (places.empty() ? "" : "-") + std::to_string(card->place());
  if (places.empty()) return void(CommonTip::show(texts::activity("rioexchange")));
  onExchange(places);
}

void CardHand::stopTurning() {
  for (DealtCard* card : cards_)
    if (card->state() == DealtCard::Turning) card->reset(false);
}
