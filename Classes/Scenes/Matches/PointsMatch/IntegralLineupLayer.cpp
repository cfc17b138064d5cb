/*
 * Shows the lineup of the points match in the common squad view. A tap on the added button asks
 * the model to save the present lineup; its answer shows a tip and loads again, so the view shows
 * what the model then returns.
 */
#include "Scenes/Matches/PointsMatch/IntegralLineupLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"

namespace {

constexpr SquadViewKind kIntegralView{
    .bonus = {.youth = true}, .ratings = SquadViewKind::Ratings::OnPitch, .reloads = true};

}  // namespace

IntegralLineupLayer::IntegralLineupLayer() : SquadView(kIntegralView) {}

bool IntegralLineupLayer::init() {
  SquadView::init();
  addTextButton("bczr", {this, &IntegralLineupLayer::saveCallback});
  return true;
}

void IntegralLineupLayer::load() {
  model_.ask(this, &IntegralLineupLayer::onLineViewCb, &IntegralMatchModel::getMatchZhenRong);
}

void IntegralLineupLayer::onLineViewCb(IntegralMatchModel& model) { show(model.shown()); }

void IntegralLineupLayer::saveCallback() {
  // The squad on the screen stays as it is until the answer is in.
  model_.ask(this, &IntegralLineupLayer::onLineViewSaveCb, &IntegralMatchModel::saveMatchZhenRong);
}

void IntegralLineupLayer::onLineViewSaveCb() {
  CommonTip::show(texts::integralMatch("bccg"));
  load();
}
