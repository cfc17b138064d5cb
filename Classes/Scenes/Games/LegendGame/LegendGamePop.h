#pragma once
#include "Scenes/Common/Pops/Pop.h"

// What a finished game has scored. Its button leads back to the game's screen.
class LegendGamePop : public Pop {
 public:
  static LegendGamePop* show(int score, const Call<>& done) { return Pop::show<LegendGamePop>(score, done); }
  LegendGamePop(int score, const Call<>& done) : score_(score), done_(done) {}
  bool init() override;

 private:
  void okBtnCallback();

  int score_;
  Call<> done_;
};
