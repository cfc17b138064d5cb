/*
 * Opens summit fixtures as a preview or as a replay. SummitPreview remembers the fixture while its
 * request runs, because the pop needs it together with the response.
 */
#include "Scenes/Leagues/Summit/SummitViewer.h"

#include "Scenes/Leagues/Summit/SummitMatchPreviewPop.h"
#include "Scenes/Matches/Show/MatchUtil.h"
#include "Scenes/Matches/Show/ReplayMatches.h"

void SummitPreview::getMatchYulan(const Fixture& fixture) {
  // The fixture is stored only if ask() returns true. A request turned down thus leaves the
  // fixture to which the awaited answer belongs.
  if (model_.ask(this, &SummitPreview::onGetMatchYulanCb, &SummitMatchModel::getMatchYuLan, fixture.id))
    requestedFixture_ = fixture;
}

void SummitPreview::onGetMatchYulanCb(SummitMatchModel& model) {
  SummitMatchPreviewPop::show(model.preViewVo, requestedFixture_);
}

void SummitViewer::onEnter() {
  Node::onEnter();
  observe("viewMatch", &SummitViewer::viewMatchCb);
}

void SummitViewer::open(const Fixture& fixture) {
  if (!fixture.played) return preview_.getMatchYulan(fixture);
  const Fixture::Stage& stage = fixture.stage;
  MatchUtil::getInstance()->setMatchInfo(stage.type, stage.group, stage.level, stage.week, stage.fall, 1);
  startSummitPvpMatch(nullptr, fixture.matchId, {}, true);
}

void SummitViewer::viewMatchCb(int matchId) {
  // Ids of zero or less are ignored.
  if (matchId > 0) startSummitPvpMatch(nullptr, matchId);
}
