#pragma once
#include "Model/Countries/TeamMatch/TeamMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Countries/CupFinals/TeamsMatchView.h"

// One of the single matches that decide a match of the team league. Its sides can be inspired.
struct TeamViewItem : MatchViewItem {
  TeamViewItem() : MatchViewItem({.countsAlways = true, .inspires = true}) {}
};

// A match of the team league. Until its single matches begin, the order of the team can be changed.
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

  int inspireDiamond_ = 0, price_ = 0;  // price_: of what was sent
  long long toldAt_ = 0;                // when the single matches' times were told
  Button* order_ = nullptr;
  Pending<TeamMatchModel> info_, polling_;
};
