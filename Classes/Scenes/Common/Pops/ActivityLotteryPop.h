#pragma once
#include "Scenes/Common/Pops/Pop.h"

class Slider;

// The player chooses a number with a slider; the screen that asked gets it as Box<int>.
class ActivityLotteryPop : public Pop {
 public:
  // How many experience cards are used, of so many at most; "days" is what still runs.
  static ActivityLotteryPop* showExpCards(const Call<Object*>& chosen, int most, int days);
  bool init() override { return setUp({.board = "sale_panel_001.png"}); }

 private:
  void setContent();
  void sliderCallback();
  void okBtnCallback();

  Call<Object*> chosen_;
  int maxNum_ = 0, extraNum_ = 0, selectNum_ = 1;
  Slider* slider_ = nullptr;
  Label* line_ = nullptr;  // what the number means
};
