#pragma once
#include "Data/Records/PeakRankVo.h"
#include "Scenes/Common/Pops/Pop.h"

class RankBoard;

// The awards for the ranks, on the winning and on the losing side.
class PeakAwardPop : public Pop {
 public:
  using Awards = Dictionary<PeakAwardVo>;  // by place
  static void show(const Awards& winners, const Awards& losers, Node* screen) {
    overScreen(screen, make<PeakAwardPop>(winners, losers));
  }
  PeakAwardPop(const Awards& winners, const Awards& losers) : awards_{winners, losers} {}
  bool init() override;

 private:
  void showTab(int tab);
  void showBand(Widget& row, size_t index);

  Awards awards_[2];  // by tab
  RankBoard* list_ = nullptr;
};
