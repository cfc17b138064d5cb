/*
 * Shows the summit's lineup in a squad view and lets the player save a new one. load() sends the
 * request and onLineViewCb() shows the answer, while the save button sends a request of its own.
 */
#include "Scenes/Leagues/Summit/SummitLineupLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"

namespace {

constexpr SquadViewKind kSummitView{
    .bonus = {.honours = SetBonusRule::Honours::Squad, .second = SetBonusRule::Second::EveryNamed, .youth = true},
    .ratings = SquadViewKind::Ratings::OnPitch,
    .reloads = true};

}  // namespace

SummitLineupLayer::SummitLineupLayer() : SquadView(kSummitView) {}

bool SummitLineupLayer::init() {
  SquadView::init();
  addTextButton("bczr", {this, &SummitLineupLayer::saveCallback});
  return true;
}

void SummitLineupLayer::load() {
  model_.ask(this, &SummitLineupLayer::onLineViewCb, &SummitMatchModel::getMatchZhenRong);
}

void SummitLineupLayer::onLineViewCb(SummitMatchModel& model) { show(model.shown()); }

void SummitLineupLayer::saveCallback() {
  model_.ask(this, &SummitLineupLayer::onLineViewSaveCb, &SummitMatchModel::saveMatchZhenRong);
}

void SummitLineupLayer::onLineViewSaveCb() {
  CommonTip::show(texts::integralMatch("bccg"));
  // This callback gets no lineup to show, so the view has to ask for it again.
  load();
}
