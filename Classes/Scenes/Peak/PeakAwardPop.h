#pragma once
#include "Data/Records/PeakRankVo.h"
#include "Scenes/Common/Pops/Pop.h"

class RankBoard;

// How a band of ranks is headed.
struct PeakBandCaption {
  std::string ranks;    // the strip draws its "/" as a dash
  int cup = 0;          // of that place; 0: none
  bool beyond = false;  // everybody behind this rank

  static PeakBandCaption of(int topRank, int lastRank);
  bool operator==(const PeakBandCaption&) const = default;
};

// What the ranks win, on the winning and on the losing side.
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
