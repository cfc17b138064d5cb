#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

// The goods that one shot or ten have won, with buttons for another try.
class ActivityShootingPop : public Pop {
 public:
  enum Answer { Again = 0, Cards = 1, Ten = 10 };

  static ActivityShootingPop* show(Call<int> callback, const GoodsList& goods, int price, int type, bool isLuckFull) {
    return Pop::show<ActivityShootingPop>(callback, goods, price, type, isLuckFull);
  }
  ActivityShootingPop(Call<int> callback, const GoodsList& goods, int price, int type, bool isLuckFull)
      : callback_(callback), goods_(goods), price_(price), type_(type), isLuckFull_(isLuckFull) {}
  bool init() override;
  bool backKey() override;  // goes back to the cards

 private:
  void addPrices();
  void addAnswer(int picture, float x, Answer answer);
  void answered(Control* button);
  void answer(int answer);

  const Call<int> callback_;
  GoodsList goods_;
  int price_, type_;
  bool isLuckFull_;
};
