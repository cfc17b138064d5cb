#pragma once
#include "Scenes/Matches/Show/MatchKind.h"

// A team as one screen of a match shows it.
struct ShownTeam : MatchSide {
  std::string name, subName;  // the second one stands below the first; it may be empty
  bool guild = false;
};

struct ShownTeams {
  enum Screen { Opening, Commentary, Result };
  ShownTeams(const MatchModel& match, const MatchKind& kind, Screen screen);
  const ShownTeam& side(bool isHome) const { return isHome ? home : away; }
  ShownTeam home, away;
};
