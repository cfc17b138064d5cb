#pragma once
#include "Scenes/Common/Competition/SchedulePage.h"
#include "Scenes/Common/Competition/StageTabs.h"
#include "Scenes/Leagues/Cups/CupBrackets.h"

// The stages of the cups that are shown as lists. "open" is called by the button of a fixture.

// One group of the champions cup, week by week.
class MatchCupGuanjunMain : public SchedulePage {
 public:
  explicit MatchCupGuanjunMain(const Call<const Fixture&>& open);
  void setParam(int group, int level, int fall, const Dictionary<LeagueSchedulerVo>& weeks);
  static int weekOf(int level);  // the first week before the groups begin, the last one once the knock-out has begun

 private:
  std::vector<Fixture> fixturesOfWeek(int week) const override;

  Fixture::Stage stage_;
  Dictionary<LeagueSchedulerVo> weeks_;
};

// The two qualifying stages of the champions cup.
class MatchCupGuanjunZige : public StageTabs {
 public:
  explicit MatchCupGuanjunZige(const Call<const Fixture&>& open);
  void enterPageWithLevel(int level);
  void setParam(int fall, const Dictionary<MatchCupZuxieVo>& first, const Dictionary<MatchCupZuxieVo>& second);

 private:
  void updatePanel() { list_->show(stages_[chosen() - 1]); }

  std::vector<Fixture> stages_[2];
  FixtureList* list_;
};

// The qualification of one group of the association cup.
class MatchCupZuxieZige : public CupStagePage {
 public:
  explicit MatchCupZuxieZige(const Call<const Fixture&>& open);
  void setParam(int cupGroup, int fall, const Dictionary<MatchCupZuxieVo>& matches);

 private:
  FixtureList* list_;
};
