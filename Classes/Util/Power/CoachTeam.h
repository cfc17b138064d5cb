#pragma once
#include "Data/Coaches/CoachData.h"
#include "Data/Records/CoachInfoVo.h"

// The coaches of the club, or those of its euro cup team.
struct CoachTeam {
  static constexpr int kHeadCoach = 1, kPositions = 5;
  static CoachTeam of(bool euroCup);

  const Dictionary<CoachInstanceVo>& coaches;  // by position
  const CoachInfoVo& gains;
  std::string name;
  int attackTactic, defenceTactic;
};

int coachHallLevel();

// Returns what coaches add to a lineup in the club's formation: those with a position add to attributes, all of them to
// tactics.
CoachInfoVo coachGains(const Dictionary<CoachInstanceVo>& all, const Dictionary<CoachInstanceVo>& placed,
                       bool luaTactics);

// Call it after a coach has grown or changed: computes the club's bonus and the powers of the lineup again.
void coachesChanged();
