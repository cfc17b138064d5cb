#pragma once
#include "Base/TextKey.h"
#include "Data/Names/Currency.h"
#include "Data/Records/TeamInfoVo.h"

class PopCallback;

// Describes a shop of the store; ShopPage.h has an example.
struct ShopKind {
  static constexpr float kInText = 0, kBehindText = -1;

  int mallType = 0;
  bool alone = false;  // has a title of its own, instead of the store's strip of tabs

  // ---- its currency
  Currency coin = Currency::None;  // None: the currency has no picture, only texts
  TextKey balance{};               // text for the balance at the lower end; empty: the page shows the balance itself
  float balanceX = 10;
  int TeamInfoVo::*purse = nullptr;  // where the team's data has the balance; null: only the server knows it
  int currencyItem = 0;  // if the currency is an item: its id. The balance is loaded each time the page enters

  // ---- the time
  TextKey countdown{};  // gets hours, minutes and seconds; empty: the shop does not close
  TextKey closed{};     // toast when the shop closes

  // ---- a row
  TextKey price{};     // text before the price
  float priceX = 240;  // x of the price; kInText: the text contains it
  // Shows the price beside the currency's picture instead of in that text, with the discount if there is one.
  bool coinPrice = false;
  float coinPriceX = 118, coinPriceGap = 10;  // x of this price, and its distance to the reduced price
  const char* origin = "3";                   // jump tag of this shop, see goodsSources
  bool limitByType = false;                   // false: all limits are called daily limits
  TextKey limit{};             // the shop's own text for limits; gets the number of purchases and the limit
  bool opensPackages = false;  // a tap on a package shows its contents

  // ---- a purchase
  bool oneByOne = false;         // false: asks how many to buy
  bool exchanges = false;        // asks how many to exchange, instead of how many to buy
  bool privilege = false;        // some goods are only for clubs with privileges
  bool asksAgain = false;        // loads the goods again after a purchase
  const char* bought = nullptr;  // notification after a purchase, with the new balance
  // If this is set, goods that are sold out can be reset. It asks the player to confirm the price.
  void (*askReset)(int diamonds, const PopCallback& yes) = nullptr;

  // Sets UserData's "enter store status" to 1, from the first visit until the page is destroyed.
  bool marksVisit = false;
};
