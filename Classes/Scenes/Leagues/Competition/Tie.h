#pragma once
#include <map>

#include "Scenes/Common/Competition/Fixture.h"

// A pairing of a knock-out stage. Only the scores of its legs count; those of its sides are unused.
struct Tie {
  static constexpr int kNotRecorded = -1;  // as a match id: there is a result, but no replay
  struct Leg {
    int matchId = 0;
    int homeScore = 0, awayScore = 0;  // the home side of the second leg is the tie's away side
    std::string date{}, time{};
  };
  enum Winner { Nobody, Home, Away };

  Fixture::Side home{}, away{};
  Leg first{}, second{};
  Leg decider{};  // its match id is 1 if it was played

  Winner winnerOfMatch() const;  // result of the first leg alone
  Winner winnerOfLegs() const;   // by total goals, then away goals, then the decider; otherwise the away side
};

Tie tieOf(const Fixture& match);

// By place in the bracket: 1 to 4 are the first round, 5 and 6 the second, 7 is the final. The home side of 8 is the
// winner.
using Ties = std::map<int, Tie>;
Ties tiesOf(const Dictionary<MatchCupZuxieVo>& matches);
Ties tiesOf(const Dictionary<MatchCupGuanjunVo>& ties);
