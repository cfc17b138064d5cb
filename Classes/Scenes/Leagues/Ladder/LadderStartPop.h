/*
 * Declares the pop that looks for an opponent, and the conversion of a ladder role to a side.
 */
#pragma once
#include "Model/Leagues/Ladder/MatchedLadderModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/MatchUpPop.h"

MatchUpPop::Side ladderSide(const LadderRoleVo& role);

class LadderStartPop : public MatchUpPop {
 public:
  /* MatchesLadderLayer observes this same "EnterLadderMatch" to start the match. */
  LadderStartPop() : MatchUpPop("ladderPiPeiPop.json", "EnterLadderMatch") {}

 private:
  void search() override;
  void onStartCb(MatchedLadderModel& model);

  Pending<MatchedLadderModel> start_;
};
