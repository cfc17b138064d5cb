/*
 * Builds four tabbed stages and fills them from one reply. The first three report a change of
 * group and are filled by feed() from kept data, while the finals are filled just when a reply
 * arrives. Each entry refreshes the data, unless toAward_ says that the player comes back from the
 * awards.
 */
#include "Scenes/Leagues/Cups/MatchCupZuxieLayer.h"

#include <utility>

#include "Control/LayerController.h"
#include "Scenes/Leagues/Competition/FixtureViewer.h"
#include "Scenes/Leagues/Cups/CupAwards.h"

bool MatchCupZuxieLayer::init() {
  constexpr int kMatchHour = 11;
  setUp();
  addClock(kMatchHour);
  addAwardButton({this, &MatchCupZuxieLayer::openAwards});
  auto* tabs = add(make<StageTabs>(
      StageTabs::Kind{.tabs = {{"zuxie0", 95.5f}, {"zuxie1", 244.8f}, {"zuxie2", 397.6f}, {"zuxie3", 542}},
                      .bar = "zx_panel.png",
                      .tab = "zx_mask.png",
                      .depth = 130.5f,
                      .chosenColor = kChosenColor}));
  const Call<const Fixture&> open{add(make<FixtureViewer>()), &FixtureViewer::open};
  qualification_ = tabs->addPage(1, make<MatchCupZuxieZige>(open));
  preliminaries_ = tabs->addPage(2, make<MatchCupZuxieYusai>());
  intermediate_ = tabs->addPage(3, make<MatchCupZuxieFusai>());
  finals_ = tabs->addPage(4, make<MatchCupZuxieJuesai>());
  qualification_->onCupGroup = preliminaries_->onCupGroup =
      intermediate_->onCupGroup = {this, &CompetitionHome::groupChangeCb};
  // The wish's stages run from 1 to 4, like the page numbers above.
  tabs->select(wish_.stageTag);
  return true;
}

void MatchCupZuxieLayer::onEnter() {
  CompetitionHome::onEnter();
  // Reads the flag and clears it in one step, so a visit to the awards skips one refresh and the
  // next entry loads again.
  if (!std::exchange(toAward_, false)) refresh();
}

bool MatchCupZuxieLayer::request(int group) {
  return model_.send(this, &MatchCupZuxieLayer::onZuxieInfoCb, &MatchCupZuxieModel::getZuxieInfo, group);
}

void MatchCupZuxieLayer::onZuxieInfoCb(MatchCupZuxieModel& model) {
  if (!accepts(model)) return;
  qualifiers_ = model.zigeDic;
  preliminaryTies_ = tiesOf(model.yusaiDic);
  intermediateTies_ = tiesOf(model.fusaiDic);
  feed();
  finals_->setParam(group(), tiesOf(model.juesaiDic));
}

void MatchCupZuxieLayer::feed() {
  qualification_->setParam(group(), wish_.fall, qualifiers_);
  preliminaries_->setParam(group(), preliminaryTies_);
  intermediate_->setParam(group(), intermediateTies_);
}

void MatchCupZuxieLayer::openAwards() {
  // Must be set before the return, since onEnter() runs then and would otherwise refresh.
  toAward_ = true;
  LayerController::getInstance()->pushSubLayer(make<MatchCupZuxieAward>());
}
