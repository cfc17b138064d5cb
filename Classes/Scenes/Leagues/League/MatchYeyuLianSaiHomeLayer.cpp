/*
 * Shows the amateur league's fixtures and table on two tabs. request loads both at once,
 * onYeyuInfoCb stores an accepted answer, and feed passes it to the tabs. The awards open as a
 * separate layer.
 */
#include "Scenes/Leagues/League/MatchYeyuLianSaiHomeLayer.h"

#include "Control/LayerController.h"
#include "Scenes/Common/Competition/GroupTabs.h"
#include "Scenes/Common/Competition/Standings.h"
#include "Scenes/Leagues/League/LeagueAwards.h"
#include "Scenes/Leagues/League/LeagueFixtures.h"

bool MatchYeyuLianSaiHomeLayer::init() {
  constexpr int kMatchHour = 14;
  setUp();
  addClock(kMatchHour);
  addAwardButton({this, &MatchYeyuLianSaiHomeLayer::openAwards});
  auto* tabs = add(make<GroupTabs>());
  fixtures_ = tabs->addPage(GroupTabs::kFixtures, make<MatchYeyuLianSaiMainLayer>());
  // The table's picker is switched off, because this league is loaded without a choice of group.
  table_ = tabs->addPage(GroupTabs::kTable, make<Standings>(StandingsKind{.frame = {.picker = false}}));
  return true;
}

// The group is ignored; the server is asked without one.
bool MatchYeyuLianSaiHomeLayer::request(int) {
  return model_.send(this, &MatchYeyuLianSaiHomeLayer::onYeyuInfoCb, &MatchCupYeyuModel::getYeyuInfo);
}

void MatchYeyuLianSaiHomeLayer::onYeyuInfoCb(MatchCupYeyuModel& model) {
  if (!accepts(model)) return;
  weeks_ = model.schedulerDic;
  ranks_ = model.rankDic;
  feed();
}

void MatchYeyuLianSaiHomeLayer::feed() {
  fixtures_->setParam(week_, weeks_);
  table_->show(ranks_);
}

void MatchYeyuLianSaiHomeLayer::openAwards() {
  LayerController::getInstance()->pushSubLayer(make<MatchYeyuLianSaiAward>());
}
