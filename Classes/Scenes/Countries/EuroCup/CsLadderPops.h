/*
 * Connects the shared opponent search and award page to the euro cup's ladder model, each through
 * its own Pending.
 */
#pragma once
#include "Model/Countries/EuroCup/CseuLadderModel.h"
#include "Scenes/Common/Competition/AwardPage.h"
#include "Scenes/Countries/Shared/PipeiPop.h"

class CsLadderPop : public OpponentSearchPop {
 public:
  /* CsLadderLayer observes this name to start the match, so both must change together. */
  CsLadderPop() : OpponentSearchPop("CsLadderPop") {}

 private:
  void requestRandom() override { request_.send(this, &CsLadderPop::randomCb, &CseuLadderModel::randomDefend); }
  Pending<CseuLadderModel> request_;
};

class CsLadderAwardLayer : public AwardPage {
 public:
  CsLadderAwardLayer() : AwardPage(kAwardHeader) {}

 private:
  void request() override { askRanks(request_, &CseuLadderModel::rankAward); }
  Pending<CseuLadderModel> request_;
};
