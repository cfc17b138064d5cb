#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Shows the medals and the score that the player has won with cards. Numbers that are 0 are left out.
//   Pop::show<RioGoldPop>(RioGoldPop::Won{.score = 30}, RioGoldPop::Flip);
class RioGoldPop : public Pop {
 public:
  enum PopType { Rio, Flip };
  struct Won {
    int gold = 0, silver = 0, bronze = 0, score = 0;
  };
  RioGoldPop(const Won& won, PopType type, Call<RioGoldPop*> done = {}) : won_(won), type_(type), done_(done) {}
  bool init() override;

 private:
  void okBtnCallback();

  Won won_;
  PopType type_;
  Call<RioGoldPop*> done_;
};
