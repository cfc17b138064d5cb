#pragma once
#include "Scenes/Common/Pops/Pop.h"

class MatchModel;

// How a spar has ended, with the offer of more.
class WorldRankResultPop : public Pop {
 public:
  static constexpr const char* kAgain = "QieCuoAgain";  // with the number of spars
  explicit WorldRankResultPop(const MatchModel& spar);

 private:
  void addPoints(int points, int eventFactor);
  void addButtons();
  void againBtnCallback(Control* button);
};
