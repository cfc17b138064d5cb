#pragma once
#include "Scenes/Grounds/FitnessCenter/FitnessCenterPops.h"

// Shows the bonuses that areas and stories give to the team.
class CulturalTourismAddPop : public AdditionsPop {
 public:
  bool init() override;
};

class CulturalTourismStoriesRankPop : public FitnessCenterRankPop {
 public:
  CulturalTourismStoriesRankPop()
      : FitnessCenterRankPop({"CulturalTourismStoriesRankPop.json", "phb", &FitnessCenterModle::getStoriesRankInfo}) {}
};
