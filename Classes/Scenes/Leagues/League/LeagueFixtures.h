#pragma once
#include "Scenes/Common/Competition/SchedulePage.h"

inline constexpr int kSeasonWeeks = 14;

// The fixtures of one group of the league.
class MatchLianSaiMainLayer : public SchedulePage {
 public:
  MatchLianSaiMainLayer();
  // Shows the stage's week first.
  void setParam(const Fixture::Stage& stage, const Dictionary<LeagueSchedulerVo>& weeks);

 private:
  std::vector<Fixture> fixturesOfWeek(int week) const override;

  Fixture::Stage stage_;
  Dictionary<LeagueSchedulerVo> weeks_;
};

// The fixtures of the amateur league. They have no previews, and only some have a replay.
class MatchYeyuLianSaiMainLayer : public SchedulePage {
 public:
  MatchYeyuLianSaiMainLayer();
  void setParam(int week, const Dictionary<LeagueSchedulerVo>& weeks);

 private:
  std::vector<Fixture> fixturesOfWeek(int week) const override;

  Dictionary<LeagueSchedulerVo> weeks_;
};
