#pragma once
#include "Model/Leagues/CrossServer/CrossServerModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class ChampionLight;

// The two matches of the championship's final stage. The winner of the first one gets the cup above them.
class CrossServerJuesaiLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  class Match;
  void requestJuesaiInfo();
  void onJuesaiInfoCb(CrossServerModel& model);

  Match *first_ = nullptr, *second_ = nullptr;
  ChampionLight* light_ = nullptr;
  TextView* champion_ = nullptr;
  Pending<CrossServerModel> model_;
};
