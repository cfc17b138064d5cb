/*
 * Works out limits, price, time and coins of an order from its mode, goods, amount and price
 * steps. Nothing is stored, so each call follows the current fields; goods must be set before.
 */
#include "Scenes/Grounds/FanShop/ShopOrder.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr int kPricePercentPerStep = 5;
constexpr double kTimePerStep = 0.04;

// Clamps before the cast, because converting a double outside the range of long long is undefined.
long long roundedUp(double value) { return static_cast<long long>(std::clamp(std::ceil(value), 0.0, 1e18)); }

float raised(float value, float percent) { return value * (100 + percent) / 100; }

}  // namespace

// A purchase is limited by the smallest of three numbers, and a negative limit counts as 0.
int ShopOrder::most() const {
  const int limit =
      mode == kBuy ? std::min({goods->getCincomeNum(), goods->getCincomeNum2(), available()}) : available();
  return std::max(0, limit);
}

int ShopOrder::price() const {
  if (mode != kShelve) return mode == kBuy ? goods->getGstockPrice() : goods->getGsellPrice();
  // A default price of 1000 with 2 steps gives 1000 * 110 / 100 = 1100. The 100LL keeps the
  // product in 64 bits.
  return static_cast<int>(goods->getGdefaultSellPrice() * (100LL + kPricePercentPerStep * priceSteps) / 100);
}

long long ShopOrder::seconds() const {
  const long long each = mode == kBuy      ? goods->getGstockTime()
                         : mode == kShelve ? goods->getGsellTime()
                                           : goods->getGsingleSellTime();
  const float usual = raised(static_cast<float>(each * amount), static_cast<float>(goods->getSellPercent()));
  // 600 seconds with a privilege of 10 and one step up become 540, then 561.6, and are rounded up
  // to 562.
  return roundedUp(raised(usual, -static_cast<float>(privilege)) * (1 + kTimePerStep * priceSteps));
}

long long ShopOrder::coins() const {
  const long long sum = static_cast<long long>(amount) * price();
  return mode == kBuy ? sum : roundedUp(raised(static_cast<float>(sum), static_cast<float>(goods->getCoinPercent())));
}

int hurryPrice(long long left, int whole) {
  if (left <= 0 || whole <= 0) return 0;
  // Adding whole - 1 rounds up: 61 of 600 gives 6699 / 600 = 11. The minimum caps the price at
  // 100.
  return static_cast<int>((std::min<long long>(left, whole) * 100 + whole - 1) / whole);
}
