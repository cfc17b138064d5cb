/*
 * Declares a page that asks the ladder model for awards once it is entered and draws one row for
 * each entry it has kept.
 */
#pragma once
#include "Model/Leagues/Ladder/MatchedLadderModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The awards for the ranks of a season.
class LadderAwardLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onAwardCb(MatchedLadderModel& model);
  void showRow(Widget& row, size_t index);

  Dictionary<LadderAwardVo> awards_;
  bool loaded_ = false;
  RowList* rows_ = nullptr;
  Pending<MatchedLadderModel> request_;
};
