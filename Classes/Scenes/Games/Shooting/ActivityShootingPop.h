#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

// What one shot or ten have won, and how to go on: "ActivityShootingGameTwo" tells the answer.
class ActivityShootingPop : public Pop {
 public:
  enum Answer { Again = 0, Cards = 1, Ten = 10 };
  static constexpr const char* kAnswer = "ActivityShootingGameTwo";

  static ActivityShootingPop* show(const GoodsList& goods, int price, int type, bool isLuckFull) {
    return Pop::show<ActivityShootingPop>(goods, price, type, isLuckFull);
  }
  ActivityShootingPop(const GoodsList& goods, int price, int type, bool isLuckFull)
      : goods_(goods), price_(price), type_(type), isLuckFull_(isLuckFull) {}
  bool init() override;
  bool backKey() override;  // to the cards

 private:
  void addPrices();
  void addAnswer(int picture, float x, Answer answer);
  void answered(Control* button);
  void answer(int answer);

  GoodsList goods_;
  int price_, type_;
  bool isLuckFull_;
};
