#pragma once
#include "Scenes/Common/Pops/Pop.h"

class MatchModel;

// How a spar has ended, with the offer of more.
class WorldRankResultPop : public Pop {
 public:
  WorldRankResultPop(const MatchModel& spar, Call<int> again);  // with the number of spars

 private:
  void addPoints(int points, int eventFactor);
  void addButtons();
  void againBtnCallback(Control* button);

  const Call<int> again_;
};
