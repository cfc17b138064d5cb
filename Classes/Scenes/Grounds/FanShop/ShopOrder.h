#pragma once
#include "Model/Grounds/FanShop/BallfanRecords.h"

// Goods that are about to be bought, shelved or restocked, and what is to be expected of that. The server decides.
struct ShopOrder {
  enum Mode { kBuy, kShelve, kRestock };
  static constexpr int kPriceSteps = 2;  // up or down

  Mode mode = kBuy;
  Ref<BallfanChuangkouVo> goods;  // the offer, the warehouse window or the shelf window
  int privilege = 0;              // percent of the time that the player saves
  int shelf = 0;                  // that shelving fills
  int amount = 0;
  int priceSteps = 0;

  int available() const { return mode == kShelve ? goods->getGnum() : goods->getGremainNum(); }
  int most() const;
  int price() const;  // of one piece
  long long seconds() const;
  long long coins() const;  // what a purchase costs, or a sale brings
  long long fans() const { return static_cast<long long>(amount) * goods->getGchaoliu(); }
};

// Diamonds to cut short a sale or a stocking: one for each started percent that is left.
int hurryPrice(long long left, int whole);
