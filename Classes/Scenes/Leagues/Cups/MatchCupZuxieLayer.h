#pragma once
#include "Model/Leagues/Cups/MatchCupZuxieModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/CompetitionHome.h"
#include "Scenes/Leagues/Cups/CupFixtures.h"
#include "Scenes/Leagues/Cups/CupWishes.h"

// The association cup: qualification and three brackets. It loads its data at every entry, except on the return from
// its awards.
class MatchCupZuxieLayer : public CompetitionHome {
 public:
  explicit MatchCupZuxieLayer(const AssociationCupWish& wish) : CompetitionHome(wish.group), wish_(wish) {}
  bool init() override;
  void onEnter() override;

 private:
  bool request(int group) override;
  void onZuxieInfoCb(MatchCupZuxieModel& model);
  void feed() override;
  void openAwards();

  const AssociationCupWish wish_;
  bool toAward_ = false;
  Dictionary<MatchCupZuxieVo> qualifiers_;
  Ties preliminaryTies_, intermediateTies_;
  MatchCupZuxieZige* qualification_ = nullptr;
  CupBracketPage *preliminaries_ = nullptr, *intermediate_ = nullptr, *finals_ = nullptr;
  Pending<MatchCupZuxieModel> model_;
};
