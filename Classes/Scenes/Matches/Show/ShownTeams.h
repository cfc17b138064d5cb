#pragma once
#include "Scenes/Matches/Show/MatchKind.h"

// A team with the names that one screen of a match shows for it.
struct ShownTeam : MatchSide {
  std::string name, subName;  // subName is shown below the name; it may be ""
  bool guild = false;
};

struct ShownTeams {
  enum Screen { Opening, Commentary, Result };
  ShownTeams(const MatchModel& match, const MatchKind& kind, Screen screen);
  const ShownTeam& side(bool isHome) const { return isHome ? home : away; }
  ShownTeam home, away;
};
