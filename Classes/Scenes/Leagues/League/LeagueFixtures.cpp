/*
 * Supplies the fixtures for the schedule pages of the two leagues. setParam() stores the weeks and
 * shows one of them, and fixturesOfWeek() builds the list for a given week from that store.
 */
#include "Scenes/Leagues/League/LeagueFixtures.h"

#include "Scenes/Leagues/Competition/FixtureViewer.h"

MatchLianSaiMainLayer::MatchLianSaiMainLayer() : SchedulePage({.weeks = kSeasonWeeks}) {
  list().onOpen = {add(make<FixtureViewer>()), &FixtureViewer::open};
}

void MatchLianSaiMainLayer::setParam(const Fixture::Stage& stage, const Dictionary<LeagueSchedulerVo>& weeks) {
  stage_ = stage;
  weeks_ = weeks;
  // Comes last, so that the page finds the new stage and weeks.
  showWeek(stage.week);
}

std::vector<Fixture> MatchLianSaiMainLayer::fixturesOfWeek(int week) const {
  // The copy takes the week asked for and keeps the rest of the stage, so stage_ itself is
  // unchanged.
  Fixture::Stage stage = stage_;
  stage.week = week;
  return fixturesOf(weeks_, week, stage);
}

MatchYeyuLianSaiMainLayer::MatchYeyuLianSaiMainLayer()
    : SchedulePage({.weeks = kSeasonWeeks,
                    .frame = {.picker = false},
                    .rows = {.marksChampions = false, .opens = FixtureKind::Replay}}) {
  list().onOpen = {add(make<FixtureViewer>()), &FixtureViewer::replay};
}

void MatchYeyuLianSaiMainLayer::setParam(int week, const Dictionary<LeagueSchedulerVo>& weeks) {
  weeks_ = weeks;
  showWeek(week);
}

std::vector<Fixture> MatchYeyuLianSaiMainLayer::fixturesOfWeek(int week) const {
  std::vector<Fixture> fixtures = fixturesOf(weeks_, week, {.week = week});
  // A match that hasn't been played has no replay to open.
  for (Fixture& fixture : fixtures) fixture.unwatchable = !fixture.played;
  return fixtures;
}
