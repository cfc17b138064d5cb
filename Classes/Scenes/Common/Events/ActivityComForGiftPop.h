#pragma once
#include "Base/TextKey.h"
#include "Data/Names/Currency.h"
#include "Scenes/Common/Events/CountPop.h"
#include "Scenes/Common/Goods/GoodsList.h"

// Asks how many are to be bought or exchanged.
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
    Currency coin = Currency::None;  // the sum stands beside this currency,
    TextKey text{};                  // or in this text
    bool buys = true;                // else it exchanges,
    TextKey hint{};                  // under this hint or the layout's own
  };

  // Of one. Without a parent the pop lies over the present screen.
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
