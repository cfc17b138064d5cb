/*
 * Declares the page for a decided contest, which update() fills and whose rows showClub() draws.
 */
#pragma once
#include "Scenes/Leagues/Peak/PeakPage.h"

class RowList;

// The side that has won, and the best clubs.
class PeakResultPage : public PeakPage {
 public:
  bool init() override;
  void update(const PeakArenaVo& arena) override;

 private:
  void showBest(Dictionary<PeakRankVo> ranks);
  void showClub(Widget& row, size_t index);

  // Keeps the clubs alive for the rows, in the order of the rows.
  std::vector<Ref<PeakRankVo>> best_;
  ImageView *light_ = nullptr, *winner_ = nullptr, *result_ = nullptr;
  RowList* rows_ = nullptr;
  TextView *score_ = nullptr, *rank_ = nullptr, *side_ = nullptr;
};
