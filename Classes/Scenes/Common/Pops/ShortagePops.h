#pragma once
#include "Model/Shops/Store/MallModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"

// Shown when the club lacks diamonds (302) or coins (305), when its VIP level is too low (4094), or when it must first
// buy diamonds with real money (9998). "ok" leads to where that can be changed. Other codes only show the text for a
// second.
//   if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Training)) return;
class OutOfMoneyPop : public Pop {
 public:
  // The part of the game that opens the pop. It decides where "ok" leads.
  enum From {
    Elsewhere = 0,
    Shop = 1,
    Events = 2,
    Training = 3,
    Career = 4,
    Matches = 5,
    Grounds = 6,
    // If coins are missing, "ok" leads to the page of the sponsors. Daily shows it in the open hub, the others as a new
    // screen.
    Daily = 7,
    Advertising = 8,
    VipScreen = 9,
    Clan = 10,
    // Does the same as Elsewhere, with another text.
    AnotherText = 11
  };
  static OutOfMoneyPop* show(int code, const std::string& text, From from = Elsewhere,
                             const PopCallback& cancelled = {});
  // Call after a purchase. Opens the pop if money was missing, and shows other failures as a toast. Returns false if
  // the purchase was successful.
  static bool showFailure(const BaseModel& model, From from);
  bool init() override { return setUp({}); }

 private:
  void okBtnCallback();
  void cancelBtnCallback();
  int code_ = 0;
  From from_ = Elsewhere;
  PopCallback cancelled_;
};

// Returns whether the club has this amount. If not, opens the pop.
//   if (!affordsDiamonds(price, OutOfMoneyPop::Matches)) return;
bool affordsDiamonds(long long price, OutOfMoneyPop::From from);
bool affordsCoins(long long price, OutOfMoneyPop::From from);

// Says that the drinks for the players' stamina are used up, and offers to open the store.
void offerDrinks();

// Shown when stamina (303), energy (304) or an item (306) is missing: offers to buy it at once.
class OutOfResPop : public Pop {
 public:
  // "count": number of purchases that are still allowed; "amount": what each of them brings.
  static OutOfResPop* show(int code, int count, int price, int amount, int goodsId, const std::string& text);
  static OutOfResPop* show(const BaseModel& refused) {
    return show(refused.getCode(), refused.getCount(), refused.getDiamond(), refused.getNum(), refused.getGoodsID(),
                refused.getMsg());
  }
  bool init() override { return setUp({}); }

 private:
  void setContent(int left, int price);
  void okBtnCallback();
  void goumaiCallback();
  void onGoumaiCb(MallModel& model);
  void takeGoods();
  int code_ = 0, amount_ = 0, goodsId_ = 0;
  Pending<MallModel> purchase_;
};
