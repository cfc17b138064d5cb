#pragma once
#include "Scenes/Common/Pops/Pop.h"

class LabelCoin;
class TapItem;

// Lets the player choose a number with a slider or the keyboard. "chosen" is called with this number, unless it is 0,
// and has to send the request.
//   void RechargePanel::askExchange() { ActivityLotteryPop::showExchange({this, &RechargePanel::exchange}, most_); }
//   void RechargePanel::exchange(int count) { model_.ask(this, &RechargePanel::onExchanged, &Model::exchange, count); }
// For bets, use LotteryBetPop.
class ActivityLotteryPop : public Pop, public EditBox::Delegate {
 public:
  using Chosen = Call<int>;
  enum Purpose { Bet = 0, Chips = 1, Snatch = 2, Refills = 3, Exchange = 4, ExpCards = 5 };

  static ActivityLotteryPop* showChips(const Chosen& chosen);  // at most as many as the club's diamonds can buy
  static ActivityLotteryPop* showSnatch(const Chosen& chosen, int freeShares, const Ref<TapItem>& prize);
  static ActivityLotteryPop* showRefills(const Chosen& chosen, int left, int mostOfVipLevel);
  static ActivityLotteryPop* showExchange(const Chosen& chosen, int most);  // exchanges legend points for diamonds
  static ActivityLotteryPop* showExpCards(const Chosen& chosen, int most, int daysRunning);

  ActivityLotteryPop(Purpose purpose, const Chosen& chosen, int most, int days = 0);
  bool init() override;
  void editBoxReturned(EditBox* box) override;

 protected:
  int number() const { return selectNum_; }
  void restart(int most);  // sets a new maximum and the number 0
  void allowChoice(bool allowed);
  virtual void numberChanged() {}
  virtual void confirm() { chosen_(selectNum_); }

 private:
  void addLine(const std::string& text, float belowTop, float fontSize = 20);
  void addSlider(float y);
  void addEntry(float y);
  void setNumber(int number);
  void moveTo(int number);
  void sliderCallback();
  void keyboardSpriteCb();
  void okBtnCallback();

  Purpose purpose_;
  Chosen chosen_;
  int maxNum_, days_, selectNum_ = 0;
  Slider* slider_ = nullptr;
  Label* most_ = nullptr;
  EditBox* entry_ = nullptr;  // the number; null for experience cards
  Label* meaning_ = nullptr;  // only for experience cards: a text with the number
  LabelCoin* sum_ = nullptr;  // the total price, if it is in diamonds
};
