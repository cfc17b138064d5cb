/*
 * Supplies the stars league's search for an opponent and its page of awards. The base classes
 * drive both; the overrides only choose which StarsPrepareModel request is sent, and each object
 * keeps its own pending request.
 */
#pragma once
#include "Model/Countries/Stars/StarsPrepareModel.h"
#include "Scenes/Common/Competition/AwardPage.h"
#include "Scenes/Countries/Shared/PipeiPop.h"

class StarsPreparePop : public OpponentSearchPop {
 public:
  StarsPreparePop() : OpponentSearchPop("StarsPreparePop") {}

 private:
  void requestRandom() override { request_.send(this, &StarsPreparePop::randomCb, &StarsPrepareModel::randomDefend); }
  Pending<StarsPrepareModel> request_;
};

class StarsPrepareAwardLayer : public AwardPage {
 public:
  StarsPrepareAwardLayer() : AwardPage(kAwardHeader) {}

 private:
  void request() override { askRanks(request_, &StarsPrepareModel::rankAward); }
  Pending<StarsPrepareModel> request_;
};
