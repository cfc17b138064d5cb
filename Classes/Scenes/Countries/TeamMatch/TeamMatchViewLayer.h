#pragma once
#include "Model/Countries/TeamMatch/TeamMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Countries/CupFinals/TeamsMatchView.h"

// One of the single matches that decide a match of the team league. The player can inspire its sides.
struct TeamViewItem : MatchViewItem {
  TeamViewItem() : MatchViewItem({.countsAlways = true, .inspires = true}) {}
};

// A match of the team league. Until its single matches begin, the player can change the order of his team.
class TeamMatchViewLayer : public TeamsMatchView {
 public:
  explicit TeamMatchViewLayer(int matchId);
  bool init() override;

 private:
  void requestInfo() override { info_.ask(this, &TeamMatchViewLayer::infoCb, &TeamMatchModel::view, matchId()); }
  void requestPolling() override { polling_.ask(this, &TeamMatchViewLayer::infoCb, &TeamMatchModel::view, matchId()); }
  void infoCb(TeamMatchModel& model);
  void replay(int singleId) override;
  void matchInspireCb(const TeamMatchVo& match) override;
  void inspire(int type);
  void inspireCb();
  void sortBtnCallback();

  int inspireDiamond_ = 0, price_ = 0;  // price_ belongs to the open request
  long long loadedAt_ = 0;              // when the times of the single matches were loaded
  Button* order_ = nullptr;
  Pending<TeamMatchModel> info_, polling_;
};
