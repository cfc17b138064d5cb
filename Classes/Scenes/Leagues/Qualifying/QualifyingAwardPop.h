#pragma once
#include "Data/Competitions/CommonQualifyingData.h"
#include "Scenes/Common/Pops/Pop.h"

class RankBoard;

// The leading clubs of the season, and the awards for the top places and for each grade.
class QualifyingAwardPop : public Pop {
 public:
  using Rows = Dictionary<QualifyingInfoVo>;  // by rank, from 1
  QualifyingAwardPop(const Rows& ranks, const Rows& awards) : ranks_(ranks), awards_(awards) {}
  bool init() override;

 private:
  enum Tab { Ranks = 1, Awards };
  void showTab(int tab);
  void showRow(Widget& row, size_t index);

  Rows ranks_, awards_;
  RankBoard* list_ = nullptr;
};
