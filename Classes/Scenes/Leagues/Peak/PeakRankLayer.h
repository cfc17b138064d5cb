#pragma once
#include "Model/Leagues/Peak/PeakModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class RankBoard;

// The rankings of both sides. The player's side is shown first.
class PeakRankLayer : public Pop {
 public:
  static void show(int side) { Pop::show<PeakRankLayer>(side); }
  explicit PeakRankLayer(int side) : attack_(side == PeakArenaVo::NoSide || side == PeakArenaVo::Attack) {}
  bool init() override;
  void onEnter() override;

 private:
  void onRanks(PeakModel& model);
  void showOwnRank(int rank);
  void switchSide();
  void tabTapped(Widget* tab);
  void showTabs();
  void showClub(Widget& row, size_t index);
  const Dictionary<PeakRankVo>& ranks() const { return attack_ ? attackRanks_ : defendRanks_; }

  bool attack_;  // the ranking of the attackers is shown
  Dictionary<PeakRankVo> attackRanks_, defendRanks_;
  Widget* root_ = nullptr;
  RankBoard* list_ = nullptr;
  Pending<PeakModel> request_;
};
