#pragma once
#include "Base/Texts.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Competition/Standings.h"

// The groups of the champions cup, A to H.
inline Groups championsGroups() {
  return {8, [](int group) { return groupLetter(group); },
          [](int group) { return texts::match("xiaozu", groupLetter(group)); }};
}

// The table of one group of the champions cup.
class MatchCupGuanjunRank : public Standings {
 public:
  MatchCupGuanjunRank() : Standings({.otherIcon = "", .marksEmpty = true}) {}
  void setParam(int group, const Dictionary<LeagueRankVo>& rows) {
    setGroups(championsGroups(), group);
    show(rows);
  }
};
