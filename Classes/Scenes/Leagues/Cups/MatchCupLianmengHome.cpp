/*
 * Builds three tabbed stages and fills them from one reply. The first two depend on the chosen
 * group, so their ties are kept and feed() can show them again; the final has no group and gets
 * its data straight from the reply.
 */
#include "Scenes/Leagues/Cups/MatchCupLianmengHome.h"

#include "Control/LayerController.h"
#include "Scenes/Common/Competition/StageTabs.h"
#include "Scenes/Leagues/Cups/CupAwards.h"

bool MatchCupLianmengHome::init() {
  constexpr int kMatchHour = 20;
  setUp();
  addClock(kMatchHour, 140);
  addAwardButton({this, &MatchCupLianmengHome::openAwards});
  auto* tabs = add(make<StageTabs>(
      StageTabs::Kind{.tabs = {{"taotaisai", 120}, {"fusai", 320}, {"zujuesai", 520}}, .tab = "cup_main_panel4.png"}));
  knockOut_ = tabs->addPage(1, make<MatchCupLianmengTaotai>());
  half_ = tabs->addPage(2, make<MatchCupLianmengFusai>());
  final_ = tabs->addPage(3, make<MatchCupLianmengJuesai>());
  knockOut_->onCupGroup = half_->onCupGroup = {this, &CompetitionHome::groupChangeCb};
  // The wish counts its stages from 1 to 3, just as the pages are numbered above.
  tabs->select(firstStage_);
  // Before the first reply the ties are empty, but the pages already learn their group.
  feed();
  return true;
}

bool MatchCupLianmengHome::request(int group) {
  return model_.send(this, &MatchCupLianmengHome::onLianmengInfoCb, &MatchCupLianmengModel::getLianmengInfo, group);
}

void MatchCupLianmengHome::onLianmengInfoCb(MatchCupLianmengModel& model) {
  if (!accepts(model)) return;
  knockOutTies_ = tiesOf(model.lianmengTaotaiDic);
  halfTies_ = tiesOf(model.lianmengFusaiDic);
  feed();
  final_->setParam(model.lianmengJuesaiDic);
}

void MatchCupLianmengHome::feed() {
  knockOut_->setParam(group(), knockOutTies_);
  half_->setParam(group(), halfTies_);
}

void MatchCupLianmengHome::openAwards() { LayerController::getInstance()->pushSubLayer(make<MatchCupLianmengAward>()); }
