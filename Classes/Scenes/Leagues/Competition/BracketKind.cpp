/*
 * Decides whether a leg's score is shown and who has won a tie.
 */
#include "Scenes/Leagues/Competition/BracketKind.h"

bool BracketKind::showsScore(const Tie::Leg& leg) const {
  if (leg.matchId >= 1) return true;
  // With two legs, an unrecorded 0:0 stays hidden while 1:0 is shown.
  return showsUnrecorded && leg.matchId == Tie::kNotRecorded && (!twoLegs || leg.homeScore > 0 || leg.awayScore > 0);
}

Tie::Winner BracketKind::winnerOf(const Tie& tie) const {
  if (!twoLegs) return showsScore(tie.first) ? tie.winnerOfMatch() : Tie::Nobody;
  const auto over = [this](const Tie::Leg& leg) {
    return leg.matchId >= 1 || (showsUnrecorded && leg.matchId == Tie::kNotRecorded);
  };
  // Two unrecorded legs decide nothing: at least one needs a real match id.
  const bool decided = over(tie.first) && over(tie.second) && (tie.first.matchId >= 1 || tie.second.matchId >= 1);
  return decided ? tie.winnerOfLegs() : Tie::Nobody;
}
