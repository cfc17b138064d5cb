#pragma once
#include "Model/Shops/Store/MallModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"

// Something is short that is to be had elsewhere: the answers 302, 305, 4094 and 9998. Other codes only show the text.
//   if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Training)) return;
class OutOfMoneyPop : public Pop {
 public:
  // From where it is opened: this decides where its yes leads.
  enum From {
    Elsewhere = 0,
    Shop = 1,
    Events = 2,
    Training = 3,
    Career = 4,
    Matches = 5,
    Grounds = 6,
    Daily = 7,  // the hub that is open turns to the sponsors
    Advertising = 8,
    VipScreen = 9,
    Clan = 10,
    AnotherText = 11
  };
  static OutOfMoneyPop* show(int code, const std::string& text, From from = Elsewhere,
                             const PopCallback& cancelled = {});
  // After a purchase: offers money when that was short, and says anything else in the toast; false: it has succeeded.
  static bool showFailure(const BaseModel& model, From from);
  bool init() override { return setUp({}); }

 private:
  void okBtnCallback();
  void cancelBtnCallback();
  int code_ = 0;
  From from_ = Elsewhere;
  PopCallback cancelled_;
};

// Whether the club has so much; if not, more is offered.
//   if (!affordsDiamonds(price, OutOfMoneyPop::Matches)) return;
bool affordsDiamonds(long long price, OutOfMoneyPop::From from);
bool affordsCoins(long long price, OutOfMoneyPop::From from);

// The drinks that restore players are used up: more are in the store.
void offerDrinks();

// Stamina (303), energy (304) or an item (306) is short and can be bought at once.
class OutOfResPop : public Pop {
 public:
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
