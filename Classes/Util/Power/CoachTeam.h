#pragma once
#include "Data/Coaches/CoachData.h"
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

int coachHallLevel();

// What coaches add to a lineup in the club's formation: the attributes come from those with a position, the tactics
// from all.
CoachInfoVo coachGains(const Dictionary<CoachInstanceVo>& all, const Dictionary<CoachInstanceVo>& placed,
                       bool luaTactics);

// After a coach has grown or changed: the club's bonus, and the powers of the lineup.
void coachesChanged();
