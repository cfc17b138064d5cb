#pragma once
#include "Model/Countries/CupFinals/StarsFinalModel.h"
#include "Net/Pending.h"
#include "Scenes/Countries/CupFinals/TeamsMatchView.h"

// A match of two clubs in the stars league's finals. Three single matches decide it.
class StarsMatchViewLayer : public TeamsMatchView {
 public:
  explicit StarsMatchViewLayer(int matchId);

 private:
  void requestInfo() override {
    info_.ask(this, &StarsMatchViewLayer::infoCb, &StarsFinalModel::againstInfo, matchId());
  }
  void requestPolling() override {
    polling_.ask(this, &StarsMatchViewLayer::infoCb, &StarsFinalModel::againstInfo, matchId());
  }
  void infoCb(StarsFinalModel& model) { showMatch(model.teamsMatch); }
  void replay(int singleId) override;

  Pending<StarsFinalModel> info_, polling_;
};
