#pragma once
#include <array>

#include "Model/Leagues/Cups/MatchCupGuanjunModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/CompetitionHome.h"
#include "Scenes/Leagues/Cups/CupBrackets.h"
#include "Scenes/Leagues/Cups/CupFinal.h"
#include "Scenes/Leagues/Cups/CupFixtures.h"
#include "Scenes/Leagues/Cups/CupWishes.h"
#include "Scenes/Leagues/Cups/MatchCupGuanjunRank.h"

// The knock-out of the champions cup: the brackets of its halves, and its final.
class MatchCupGuanjunJuesai : public StageTabs {
 public:
  MatchCupGuanjunJuesai();
  void enterPageWithLevel(int level);
  void setParam(int finalGroup, const MatchCupGuanjunModel& cup);

 private:
  MatchCupGuanjunFusai* halves_;
  CupFinal* final_;
};

// The champions cup. One button turns from the groups to the knock-out, then to the qualification, then back to the
// groups.
class MatchCupGuanjunHome : public CompetitionHome {
 public:
  explicit MatchCupGuanjunHome(const ChampionsCupWish& wish) : CompetitionHome(wish.group), wish_(wish) {}
  bool init() override;

 private:
  enum Stage { kGroups, kKnockOut, kQualification, kStages };
  Widget* addGroupStage(const Call<const Fixture&>& open);
  void showStage(int stage);
  void stageButtonTapped(Control* button) { showStage(button->tag()); }
  bool request(int group) override;
  void onGuanjunInfoCb(MatchCupGuanjunModel& model);
  void feed() override;
  void openAwards();

  const ChampionsCupWish wish_;
  Dictionary<LeagueSchedulerVo> weeks_;
  Dictionary<LeagueRankVo> ranks_;
  std::array<Widget*, kStages> pages_{};
  std::array<ControlButton*, kStages> buttons_{};  // by the stage that the button opens
  MatchCupGuanjunMain* fixtures_ = nullptr;
  MatchCupGuanjunRank* table_ = nullptr;
  MatchCupGuanjunJuesai* knockOut_ = nullptr;
  MatchCupGuanjunZige* qualification_ = nullptr;
  Pending<MatchCupGuanjunModel> model_;
};
