#pragma once
#include "Model/Readers/Deal.h"
#include "Scenes/Draws/Shared/DealtCard.h"

class Button;
class LabelCoin;

// Five cards with the buttons that deal, exchange and finish, and their prices.
//   hand_ = page->add(make<CardHand>(HandLook{.upperRow = 75, .card = makeCard, .showPrice = showTickets}));
//   hand_->onStart = {this, &Panel::start};  // void start(int deals): 1 or 5
//   hand_->show(deal);                       // after each response
struct HandLook {
  float upperRow;  // height of the three upper cards above the middle of the window
  Ref<DealtCard> (*card)(int place);
  // Adds the price in tickets to the slot, around its origin.
  void (*showPrice)(Widget& slot, bool exchange, int tickets);
};

class CardHand : public Widget {
 public:
  explicit CardHand(const HandLook& look);
  void show(const DealVo& deal);
  void stopTurning();  // cards that are turning end face down

  Call<int> onStart;
  Call<const std::string&> onExchange;  // gets the numbers of the cards that are face down: "2-4"
  Call<> onComplete;

 private:
  struct Price {
    Widget* tickets;
    LabelCoin* diamonds;
    float middle;
  };
  Button* addButton(const char* name, const Ref<Button>& button, float x, void (CardHand::*tap)());
  Price addPrice(float x);
  void showPrice(const Price& price, bool exchange, int tickets, int held, int diamonds);
  void showPrices(const DealVo& deal);
  void tiaozhanBtn() { onStart(1); }
  void tiaozhanFiveBtn() { onStart(5); }
  void exchangeBtn();
  void completeBtn() { onComplete(); }

  HandLook look_;
  std::vector<DealtCard*> cards_;
  Button *one_, *five_, *exchange_, *complete_;
  Price left_, right_;
};
