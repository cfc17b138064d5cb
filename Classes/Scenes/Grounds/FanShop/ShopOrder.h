#pragma once
#include "Model/Grounds/FanShop/BallfanRecords.h"

// Goods that the player is about to buy, shelve or restock, with an estimate of time, coins and fans. The server
// decides on the real values.
struct ShopOrder {
  enum Mode { kBuy, kShelve, kRestock };
  static constexpr int kPriceSteps = 2;  // number of steps by which the price can be raised or lowered

  Mode mode = kBuy;
  Ref<BallfanChuangkouVo> goods;  // the offer, the warehouse window or the shelf window
  int privilege = 0;              // percent of the time that the player saves
  int shelf = 0;                  // the shelf that is to be filled
  int amount = 0;
  int priceSteps = 0;

  int available() const { return mode == kShelve ? goods->getGnum() : goods->getGremainNum(); }
  int most() const;
  int price() const;  // of one piece
  long long seconds() const;
  long long coins() const;  // price of a purchase, or income of a sale
  long long fans() const { return static_cast<long long>(amount) * goods->getGchaoliu(); }
};

// Returns the diamonds for ending a sale or a delivery at once: one for each started percent of "whole" that is left.
int hurryPrice(long long left, int whole);
