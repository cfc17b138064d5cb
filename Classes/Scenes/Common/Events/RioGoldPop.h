#pragma once
#include "Scenes/Common/Pops/Pop.h"

// The medals and the score that a deal of cards has brought; what is 0 is left out.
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
