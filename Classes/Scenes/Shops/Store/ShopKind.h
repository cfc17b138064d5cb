#pragma once
#include "Base/TextKey.h"
#include "Data/Names/Currency.h"
#include "Scenes/Common/Events/ActivityComForGiftPop.h"

// What sets one shop of the store apart from the others; ShopPage.h has an example.
struct ShopKind {
  static constexpr float kInText = 0, kBehindText = -1;

  int mallType = 0;
  bool alone = false;  // under a title, not under the store's strip

  // ---- the foot
  TextKey balance{};               // takes the amount; none: the page shows it in its own way
  Currency coin = Currency::None;  // whose picture stands behind it
  TextKey countdown{};             // takes hours, minutes and seconds; none: the shop does not close
  TextKey closed{};                // the toast when it does

  // ---- a row
  TextKey price{};     // what stands before the price,
  float priceX = 240;  // and where the number stands; kInText: the text takes it
  Currency priceCoin =
      Currency::None;          // in place of both: the number beside this currency, with the discount if there is one
  const char* origin = "3";    // the place of this shop among the sources of goods
  bool limitByType = false;    // else every limit is called a daily one
  bool opensPackages = false;  // a tap on a package shows what is in it

  // ---- a purchase
  ActivityComForGiftPop::LayerType quantity = ActivityComForGiftPop::None;  // None: one piece at a time
  bool unpacks = false;                                                     // of a package the club gains the contents
  bool privilege = false;                                                   // some goods are for privileged clubs only
  bool asksAgain = false;                                                   // for the goods, after a purchase
  const char* bought = nullptr;                                             // is posted with the balance
  // Sold-out entries can be reset: the question, and the notification that is its yes.
  void (*askReset)(int diamonds) = nullptr;
  const char* resetConfirmed = nullptr;

  // ---- the club
  int (*held)() = nullptr;  // the balance that is shown before the first answer
  void (*keep)(int balance) = nullptr;
  int currencyItem = 0;     // the balance is the count of this item, and is asked for at each entry
  bool marksVisit = false;  // UserData's "enter store status" is 1 from the first entry until the page goes
};
