#pragma once
#include "Data/Names/Currency.h"
#include "engine/draw/sprite.h"

class LabelCoin;

// The bar above the grounds, with the club's name and its money.
class GroundsBar : public Sprite {
 public:
  GroundsBar() : Sprite("sd_bar.png") {}
  bool init() override;
  void onEnter() override;

  // Lets the labels count up or down to the club's current money.
  void countMoney();

 private:
  LabelCoin* addAmount(const char* key, Currency currency, float x);
  void count(LabelCoin& label, int from, int to);
  void showMoney();

  LabelCoin *coins_ = nullptr, *diamonds_ = nullptr;
  long long shownCoins_ = 0;
  int shownDiamonds_ = 0;
};
