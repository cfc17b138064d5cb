/*
 * Shows the knock-out bracket of one of two groups, S1 or S2. The picker reports a choice to the
 * base class, request() asks the model for a group, and the response is turned into ties for the
 * bracket.
 */
#include "Scenes/Leagues/CrossServer/CrossServerTaotaiLayer.h"

#include "Scenes/Common/Competition/GroupPicker.h"
#include "Scenes/Common/Pages/NewsClock.h"
#include "Scenes/Leagues/Competition/EightToOneView.h"
#include "Scenes/Leagues/CrossServer/CrossServerLook.h"
#include "Util/Helpers/LayoutHelp.h"

bool CrossServerTaotaiLayer::init() {
  crossServer::addStageFrame(*this);
  add(GmControl::createUITitle("tts"), 320, LayoutHelp::getInstance()->getMidLayoutTop() - 31);
  bracket_ = add(make<EightToOneView>(bracket::kCrossServer), size().middle() + Vec{0, 20});
  picker_ = add(make<GroupPicker>());
  picker_->onChoose = {this, &CompetitionHome::groupChangeCb};
  picker_->setEntries({"S1", "S2"}, group());
  add(make<NewsClock>(Call<>(this, &CompetitionHome::refresh), crossServer::kMatchHour));
  return true;
}

bool CrossServerTaotaiLayer::request(int group) {
  return model_.send(this, &CrossServerTaotaiLayer::onTaotaiInfoCb, &CrossServerModel::getTaotaiInfo, group);
}

void CrossServerTaotaiLayer::onTaotaiInfoCb(CrossServerModel& model) {
  // A response that is not accepted leaves the bracket unchanged.
  if (!accepts(model)) return;
  Ties ties;
  // The key of each record is its place in the bracket, so the order of the records does not
  // matter.
  for (auto [place, match] : model.taotaiDic) ties[static_cast<int>(place)] = tieOf(crossServer::fixtureOf(match));
  bracket_->updateData(ties);
}

void CrossServerTaotaiLayer::feed() { picker_->choose(group()); }
