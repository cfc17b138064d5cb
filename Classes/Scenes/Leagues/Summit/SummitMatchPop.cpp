/*
 * Gives pops about a fixture their layout, their match data and a preview button. takeMatch() has
 * to run before a tap can preview a real fixture.
 */
#include "Scenes/Leagues/Summit/SummitMatchPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Leagues/Summit/SummitFixture.h"

void SummitMatchPop::setUp(const char* layout, const char* previewButton) {
  Pop::setUp({.board = ""});
  root_ = addLayout(layout);
  root_->setPosition(size().middle() + Vec{0, 50});
  root_->get(previewButton)->onTap(this, &SummitMatchPop::viewMatchCallback);
}

void SummitMatchPop::takeMatch(const SummitMatchModel& model) {
  if (model.curMatchVo) match_ = *model.curMatchVo;
  fixture_ = fixtureOf(match_, season_);
}

void SummitMatchPop::viewMatchCallback() {
  // A played match gets a tip instead of a preview. While model_ waits for an answer, which may
  // replace the fixture, the tap does nothing.
  if (fixture_.played)
    CommonTip::show(texts::match("summit_end"));
  else if (!model_.waiting())
    preview_.getMatchYulan(fixture_);
}
