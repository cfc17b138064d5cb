#pragma once
#include "Model/Matches/Show/MatchModel.h"

// A team as one screen of a match shows it. Which of its names stands there, and whether the home side is the player's
// own club, differs from mode to mode and from screen to screen.
struct ShownTeam : MatchSide {
  std::string name, subName;  // the second one stands below the first; it may be empty
  bool guild = false;
};

struct ShownTeams {
  enum Screen { Opening, Commentary, Result };
  ShownTeams(const MatchModel& match, Screen screen);
  const ShownTeam& side(bool isHome) const { return isHome ? home : away; }
  ShownTeam home, away;
};
