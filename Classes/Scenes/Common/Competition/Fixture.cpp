/*
 * Converts league results and cup matches to Fixture, so that the lists need to know only one
 * type. The fixturesOf() functions walk through a dictionary and pass each record to the matching
 * fixtureOf(), with the caller's stage. Side::sid, Side::channel, title, unwatchable and record
 * keep their defaults here, so a caller that needs them sets them afterwards.
 */
#include "Scenes/Common/Competition/Fixture.h"

// The match id decides "played", not the score: a 0:0 with match id 7 is played.
Fixture fixtureOf(const LeagueResultVo& result, const Fixture::Stage& stage) {
  return {.home = {result.getHomeName(), result.getHomeUid(), result.getHomeIcon(), result.getHomeScore()},
          .away = {result.getAwayName(), result.getAwayUid(), result.getAwayIcon(), result.getAwayScore()},
          .id = result.getId(),
          .matchId = result.getMatchId(),
          .played = result.getMatchId() >= 1,
          .own = result.getMyMatch() == 1,
          .time = result.getMatchTime(),
          .date = result.getMatchDate(),
          .stage = stage};
}

// "own" is not set here and stays false, so FixtureList gives these rows the ordinary background.
Fixture fixtureOf(const MatchCupZuxieVo& match, const Fixture::Stage& stage) {
  return {.home = {match.getHomeName(), match.getHomeUid(), match.getHomeIcon(), match.getHomeScore()},
          .away = {match.getVisitingName(), match.getVisitingUid(), match.getVisitingIcon(), match.getVisitingScore()},
          .id = match.getId(),
          .matchId = match.getMatchId(),
          .played = match.getMatchId() >= 1,
          .time = match.getMatchTime(),
          .date = match.getMatchDate(),
          .caption = match.getMatchName(),
          .marksSides = match.getHomeStatus() > 0,
          .stage = stage};
}

std::vector<Fixture> fixturesOf(const Dictionary<MatchCupZuxieVo>& matches, const Fixture::Stage& stage) {
  std::vector<Fixture> fixtures;
  for (auto [place, match] : matches) fixtures.push_back(fixtureOf(match, stage));
  return fixtures;
}

std::vector<Fixture> fixturesOf(const Dictionary<LeagueSchedulerVo>& weeks, int week, const Fixture::Stage& stage) {
  std::vector<Fixture> fixtures;
  if (const LeagueSchedulerVo* found = weeks.at(week))
    for (auto [place, result] : found->matchDic) fixtures.push_back(fixtureOf(result, stage));
  return fixtures;
}
