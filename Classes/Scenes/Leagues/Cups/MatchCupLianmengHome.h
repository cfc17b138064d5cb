/*
 * Declares a home screen that requests the data of one group, keeps the ties from the reply and
 * feeds them to its pages.
 */
#pragma once
#include "Model/Leagues/Cups/MatchCupLianmengModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/CompetitionHome.h"
#include "Scenes/Leagues/Cups/CupBrackets.h"
#include "Scenes/Leagues/Cups/CupFinal.h"
#include "Scenes/Leagues/Cups/CupWishes.h"

// The alliance cup: knock-out, intermediate stage and final.
class MatchCupLianmengHome : public CompetitionHome {
 public:
  explicit MatchCupLianmengHome(const AllianceCupWish& wish)
      : CompetitionHome(wish.group), firstStage_(wish.stageTag) {}
  bool init() override;

 private:
  bool request(int group) override;
  void onLianmengInfoCb(MatchCupLianmengModel& model);
  void feed() override;
  void openAwards();

  // Counts from 1, as the tabs do.
  const int firstStage_;
  // From the last accepted reply; feed() reads them together with the current group.
  Ties knockOutTies_, halfTies_;
  CupBracketPage *knockOut_ = nullptr, *half_ = nullptr;
  CupFinal* final_ = nullptr;
  Pending<MatchCupLianmengModel> model_;
};
