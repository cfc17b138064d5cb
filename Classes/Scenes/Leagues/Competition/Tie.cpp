/*
 * Turns the server's records into ties by place and decides who wins them, from one match or from
 * two legs.
 */
#include "Scenes/Leagues/Competition/Tie.h"

#include <tuple>

Tie::Winner Tie::winnerOfMatch() const {
  return first.homeScore > first.awayScore ? Home : first.awayScore > first.homeScore ? Away : Nobody;
}

Tie::Winner Tie::winnerOfLegs() const {
  // Tuples compare from left to right, so away goals matter only at equal totals, and the decider
  // only after both. A first leg of 2:1 and a second of 1:0 for the away side total 2:2; away
  // goals of 0 against 1 send the away side on. Full equality also gives Away, even with no leg
  // played.
  const std::tuple ofHome{first.homeScore + second.awayScore, second.awayScore, decider.homeScore};
  const std::tuple ofAway{first.awayScore + second.homeScore, first.awayScore, decider.awayScore};
  return ofHome > ofAway ? Home : Away;
}

Tie tieOf(const Fixture& match) {
  // The second leg and the decider keep match id 0.
  return {.home = match.home,
          .away = match.away,
          .first = {match.matchId, match.home.score, match.away.score, match.date, match.time}};
}

Ties tiesOf(const Dictionary<MatchCupZuxieVo>& matches) {
  Ties ties;
  for (auto [place, match] : matches) ties[static_cast<int>(place)] = tieOf(fixtureOf(match));
  return ties;
}

Ties tiesOf(const Dictionary<MatchCupGuanjunVo>& records) {
  Ties ties;
  for (auto [place, tie] : records)
    ties[static_cast<int>(place)] = {
        {tie.getHomeName(), tie.getHomeUid(), tie.getHomeIcon()},
        {tie.getVisitingName(), tie.getVisitingUid(), tie.getVisitingIcon()},
        {tie.getMatchId1(), tie.getHomeScore1(), tie.getVisitingScore1(), tie.getMatchDate1(), tie.getMatchTime1()},
        {tie.getMatchId2(), tie.getHomeScore2(), tie.getVisitingScore2(), tie.getMatchDate2(), tie.getMatchTime2()},
        {tie.getMatchId3(), tie.getHomeScore3(), tie.getVisitingScore3()}};
  return ties;
}
