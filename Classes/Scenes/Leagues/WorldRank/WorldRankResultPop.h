#pragma once
#include "Scenes/Common/Pops/Pop.h"

class MatchModel;

// The result of a spar, with buttons for more.
class WorldRankResultPop : public Pop {
 public:
  WorldRankResultPop(const MatchModel& spar, Call<int> again);  // "again": gets the number of spars

 private:
  void addPoints(int points, int eventFactor);
  void addButtons();
  void againBtnCallback(Control* button);

  const Call<int> again_;
};
