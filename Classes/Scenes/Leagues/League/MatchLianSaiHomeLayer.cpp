/*
 * Shows one group of a league level on two tabs, fixtures and table. request asks for the level
 * and a group, onLiansaiInfoCb copies an accepted answer into the members, and feed fills both
 * tabs from them.
 */
#include "Scenes/Leagues/League/MatchLianSaiHomeLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Competition/GroupTabs.h"
#include "Scenes/Common/Competition/Standings.h"
#include "Scenes/Leagues/League/LeagueFixtures.h"

bool MatchLianSaiHomeLayer::init() {
  constexpr int kMatchHour = 20;
  setUp();
  addClock(kMatchHour);
  auto* tabs = add(make<GroupTabs>());
  fixtures_ = tabs->addPage(GroupTabs::kFixtures, make<MatchLianSaiMainLayer>());
  table_ = tabs->addPage(GroupTabs::kTable, make<Standings>());
  // Both tabs report a new group to the same handler, and feed sets the current group on both, so
  // they can't show different groups.
  fixtures_->onGroup = table_->onGroup = {this, &CompetitionHome::groupChangeCb};
  return true;
}

void MatchLianSaiHomeLayer::onEnter() {
  CompetitionHome::onEnter();
  observe("refreshScheduler", &CompetitionHome::refresh);
}

bool MatchLianSaiHomeLayer::request(int group) {
  return model_.send(this, &MatchLianSaiHomeLayer::onLiansaiInfoCb, &LeagueModel::getLeagueScheduler, level_, group);
}

void MatchLianSaiHomeLayer::onLiansaiInfoCb(LeagueModel& model) {
  if (!accepts(model)) return;
  groups_ = model.getMaxGroup();
  weeks_ = model.schedulerDic;
  ranks_ = model.rankDic;
  feed();
}

void MatchLianSaiHomeLayer::feed() {
  // The key is captured by value, so the function doesn't depend on a local of feed. Level 2 reads
  // the text "level2" with the group as its argument.
  const Groups groups{groups_, [](int group) { return texts::match("leaguegroup", group); },
                      [key = formatted("level%d", level_)](int group) { return texts::match(key, group); }};
  fixtures_->setGroups(groups, group());
  fixtures_->setParam({Fixture::Stage::kLeague, group(), level_, week_, fall_}, weeks_);
  table_->setGroups(groups, group());
  table_->show(ranks_);
}
