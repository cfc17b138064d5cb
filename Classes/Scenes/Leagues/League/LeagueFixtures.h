#pragma once
#include "Scenes/Common/Competition/SchedulePage.h"

inline constexpr int kSeasonWeeks = 14;

// The fixtures of one group of the league.
class MatchLianSaiMainLayer : public SchedulePage {
 public:
  MatchLianSaiMainLayer();
  void setParam(const Fixture::Stage& stage, const Dictionary<LeagueSchedulerVo>& weeks);  // shows the stage's week

 private:
  std::vector<Fixture> fixturesOfWeek(int week) const override;

  Fixture::Stage stage_;
  Dictionary<LeagueSchedulerVo> weeks_;
};

// Those of the amateur league: they have no preview, and not all of them a replay.
class MatchYeyuLianSaiMainLayer : public SchedulePage {
 public:
  MatchYeyuLianSaiMainLayer();
  void setParam(int week, const Dictionary<LeagueSchedulerVo>& weeks);

 private:
  std::vector<Fixture> fixturesOfWeek(int week) const override;

  Dictionary<LeagueSchedulerVo> weeks_;
};
