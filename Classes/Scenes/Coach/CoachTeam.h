#pragma once
#include "Data/Club/CoachData.h"
#include "Data/Records/CoachInfoVo.h"

// The coaches of the club, or those of its euro cup team, as they are now.
struct CoachTeam {
  static constexpr int kHeadCoach = 1, kPositions = 5;
  static CoachTeam of(bool euroCup);

  const Dictionary<CoachInstanceVo>& coaches;  // by position
  const CoachInfoVo& gains;
  std::string name;
  int attackTactic, defenceTactic;
};
