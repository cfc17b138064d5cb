/*
 * Opens a fixture in one of two ways: a played one goes straight to its replay with a report,
 * another one is previewed once the server has answered. The details for the preview wait in
 * previewed_ between open() and the callback.
 */
#include "Scenes/Leagues/Competition/FixtureViewer.h"

#include "Scenes/Common/Competition/MatchPreviewPop.h"
#include "Scenes/Matches/Show/MatchUtil.h"
#include "Scenes/Matches/Show/ReplayMatches.h"

void FixtureViewer::onEnter() {
  Node::onEnter();
  observe("viewMatch", &FixtureViewer::onViewMatch);
}

void FixtureViewer::open(const Fixture& fixture) {
  constexpr int kFromCompetition = 2;
  const Fixture::Stage& stage = fixture.stage;
  if (fixture.played) {
    // The match info is set before the replay starts.
    MatchUtil::getInstance()->setMatchInfo(stage.type, stage.group, stage.level, stage.week, stage.fall, 1);
    startLeaguePvpMatch(nullptr, fixture.matchId, {}, true);
    return;
  }
  // If the request isn't accepted, previewed_ must stay as it is, because an earlier request may
  // still be waiting to show it.
  if (!preview_.ask(this, &FixtureViewer::onPreviewInfoCb, &MatchShowModel::getMatchYuLanInfo, kFromCompetition,
                    stage.type, fixture.id))
    return;
  previewed_.setMatchId(fixture.id);
  previewed_.setHomeName(fixture.home.name);
  previewed_.setHomeIcon(fixture.home.icon);
  previewed_.setVisitingName(fixture.away.name);
  previewed_.setVisitingIcon(fixture.away.icon);
  previewed_.setMatchType(stage.type);
  previewed_.setMatchGroup(stage.group);
  previewed_.setMatchLevel(stage.level);
  previewed_.setMatchWeek(stage.week);
  previewed_.setFall(stage.fall);
}

void FixtureViewer::onPreviewInfoCb(MatchShowModel& model) {
  MatchPreviewPop::show(*model.previewVo, previewed_, MatchPreviewPop::FromCompetition);
}

void FixtureViewer::replay(const Fixture& fixture) { onViewMatch(fixture.matchId); }

void FixtureViewer::onViewMatch(int matchId) {
  // Ids below 1 have no replay, such as Tie::kNotRecorded.
  if (matchId > 0) startLeaguePvpMatch(nullptr, matchId);
}
