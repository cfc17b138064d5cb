/*
 * Declares the screen for one league level; the chosen group is left to CompetitionHome, and the
 * loaded schedule and ranks are kept here.
 */
#pragma once
#include "Model/Leagues/League/LeagueModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/CompetitionHome.h"

class MatchLianSaiMainLayer;
class Standings;

// Table and fixtures of one level of the league, group by group.
class MatchLianSaiHomeLayer : public CompetitionHome {
 public:
  MatchLianSaiHomeLayer(int level, int group, int week, int fall)
      : CompetitionHome(group), level_(level), week_(week), fall_(fall) {}
  bool init() override;
  void onEnter() override;

 private:
  bool request(int group) override;
  void onLiansaiInfoCb(LeagueModel& model);
  void feed() override;

  // Level, week and fall stay as the caller gave them. The number of groups is 0 until the first
  // accepted answer.
  int level_, week_, fall_, groups_ = 0;
  Dictionary<LeagueSchedulerVo> weeks_;
  Dictionary<LeagueRankVo> ranks_;
  MatchLianSaiMainLayer* fixtures_ = nullptr;
  Standings* table_ = nullptr;
  Pending<LeagueModel> model_;
};
