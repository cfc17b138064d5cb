/*
 * Adapts the shared MatchUpPop to this cup. It reuses the ladder's layout, passes kStarts to the
 * base and supplies the search, whose request is held in start_.
 */
#pragma once
#include "Model/Countries/BestWorldCup/BestWorldCupModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/MatchUpPop.h"

class BestWorldCupStartPop : public MatchUpPop {
 public:
  static constexpr char kStarts[] = "EnterBestWorldCupMatch";
  static BestWorldCupStartPop* show() { return Pop::show<BestWorldCupStartPop>(); }
  BestWorldCupStartPop() : MatchUpPop("ladderPiPeiPop.json", kStarts) {}
  bool init() override;

 private:
  void search() override;
  void onStartCb(BestWorldCupModel& model);

  Pending<BestWorldCupModel> start_;
};
