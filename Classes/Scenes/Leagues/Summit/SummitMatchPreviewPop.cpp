/*
 * Fills the general match preview with the data of one summit fixture. show() creates the pop,
 * lets setConfigData() write the title and both sides, and then puts it over the running stage.
 */
#include "Scenes/Leagues/Summit/SummitMatchPreviewPop.h"

#include "Base/Texts.h"
#include "Data/Records/MatchShowRecords.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Leagues/Summit/SummitFixture.h"

SummitMatchPreviewPop* SummitMatchPreviewPop::show(const MatchPreViewVo& preview, const Fixture& fixture) {
  const auto pop = make<SummitMatchPreviewPop>();
  if (pop) pop->setConfigData(preview, fixture);
  return over(stage::running(), pop);
}

void SummitMatchPreviewPop::setConfigData(const MatchPreViewVo& preview, const Fixture& fixture) {
  constexpr int kMostGroups = 4;
  const Fixture::Stage& stage = fixture.stage;
  auto* title = panel().get<ImageView>("title");
  panel().add(make<ImageView>("summit_light.png"), title->position());
  title->load(formatted("summit_matchT%d.png", stage.level));
  // The light was added at the title's own position, so the title is raised to stay in front of
  // it.
  title->setZ(10);
  // Group 4 still gets its letter; group 5 leaves that part of the match name empty.
  const std::string letter = stage.group <= kMostGroups ? groupLetter(stage.group) : "";
  panel().get<TextView>("matchName")->setText(texts::integralMatch("title_juesai1", stage.fall, letter, stage.week));

  MatchInfoVo clubs;
  clubs.setHomeIcon(fixture.home.icon);
  clubs.setHomeName(taggedName(fixture.home));
  clubs.setVisitingIcon(fixture.away.icon);
  clubs.setVisitingName(taggedName(fixture.away));
  showSides(preview, clubs, {.formationTexts = texts::integralMatch, .hidesUnknownFormation = false});
}
