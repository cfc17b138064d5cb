#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

// The score of a finished game. The button leads back to the game's start screen.
class LegendGamePop : public Pop {
 public:
  static LegendGamePop* show(int score, const Call<>& done) { return Pop::show<LegendGamePop>(score, done); }
  LegendGamePop(int score, const Call<>& done) : score_(score), done_(done) {}
  bool init() override;

 protected:
  Label *title_ = nullptr, *result_ = nullptr;

 private:
  void okBtnCallback();

  int score_;
  Call<> done_;
};

// A LegendGamePop that also shows the goods that the game has won.
class SuyaPop : public LegendGamePop {
 public:
  static SuyaPop* show(int score, const GoodsList& won, const Call<>& done) {
    return Pop::show<SuyaPop>(score, won, done);
  }
  SuyaPop(int score, GoodsList won, const Call<>& done) : LegendGamePop(score, done), won_(std::move(won)) {}
  bool init() override;

 private:
  GoodsList won_;
};
