#pragma once
#include "Base/TextKey.h"
#include "Data/Names/Currency.h"
#include "Data/Records/TeamInfoVo.h"

class PopCallback;

// What sets one shop of the store apart from the others; ShopPage.h has an example.
struct ShopKind {
  static constexpr float kInText = 0, kBehindText = -1;

  int mallType = 0;
  bool alone = false;  // under a title, not under the store's strip

  // ---- its currency
  Currency coin = Currency::None;  // none: it has no picture, only texts
  TextKey balance{};               // at the foot; takes the amount. None: the page shows it in its own way
  float balanceX = 10;
  int TeamInfoVo::*purse = nullptr;  // the club's record of it; none: the server alone keeps it
  int currencyItem = 0;              // it is this item, and its count is asked for at each entry

  // ---- the time
  TextKey countdown{};  // takes hours, minutes and seconds; none: the shop does not close
  TextKey closed{};     // the toast when it does

  // ---- a row
  TextKey price{};         // what stands before the price,
  float priceX = 240;      // and where the number stands; kInText: the text takes it
  bool coinPrice = false;  // in place of both: the number beside the coin, with the discount if there is one
  float coinPriceX = 118, coinPriceGap = 10;  // where that stands, and the room before the lower price
  const char* origin = "3";                   // the place of this shop among the sources of goods
  bool limitByType = false;                   // else every limit is called a daily one,
  TextKey limit{};                            // or by the shop's own text; takes the bought ones and the limit
  bool opensPackages = false;                 // a tap on a package shows what is in it

  // ---- a purchase
  bool oneByOne = false;         // else it asks how many
  bool exchanges = false;        // that question speaks of an exchange, not of a purchase
  bool privilege = false;        // some goods are for privileged clubs only
  bool asksAgain = false;        // for the goods, after a purchase
  const char* bought = nullptr;  // is posted with the balance
  // Sold-out entries can be reset, after this question.
  void (*askReset)(int diamonds, const PopCallback& yes) = nullptr;

  bool marksVisit = false;  // UserData's "enter store status" is 1 from the first entry until the page goes
};
