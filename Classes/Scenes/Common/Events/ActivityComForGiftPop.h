#pragma once
#include "Base/TextKey.h"
#include "Data/Names/Currency.h"
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/CountPop.h"

// Asks how many things the player wants to buy or to exchange.
//   void GiftLayer::ask(const Offer& offer) {
//     quantity_ = ActivityComForGiftPop::show({this, &GiftLayer::exchange}, offer.left,  // void exchange(int count)
//                                             {.price = offer.price, .coin = Currency::TreasurePoint});
//   }
//   void GiftLayer::onExit() {
//     if (quantity_) quantity_->close();  // Weak<Pop> quantity_
//     ScreenPage::onExit();
//   }
class ActivityComForGiftPop : public CountPop {
 public:
  struct Cost {
    int price = 0;
    Currency coin = Currency::None;  // shown beside the total price
    TextKey text{};                  // instead of a currency: a text that gets the total price
    bool buys = true;                // false: the pop says "exchange" instead of "buy"
    TextKey hint{};                  // only for an exchange: replaces the hint of the layout
  };

  // "cost" is for a single thing. Without a parent, the pop is shown over the present screen.
  static ActivityComForGiftPop* show(Call<int> chosen, int most, const Cost& cost, Node* parent = nullptr);
  static ActivityComForGiftPop* show(Call<int> chosen, int most, const GoodsList& cost, Node* parent = nullptr);

  ActivityComForGiftPop(Call<int> chosen, int most, const Cost& cost, GoodsList goods);
  bool init() override;

 private:
  void showCost() override;
  void showCostGoods();

  const Cost cost_;
  const GoodsList goods_;
  Node* costHolder_ = nullptr;
};
