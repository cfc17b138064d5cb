/*
 * Declares the pop for the ranking, which keeps the last response for its rows.
 */
#pragma once
#include "Model/Clans/ClanMelee/PromoteMeleeModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/rows.h"

// The ranking of all clans in the melee.
class PromoteMeleeRankPop : public Pop {
 public:
  static PromoteMeleeRankPop* show() { return Pop::show<PromoteMeleeRankPop>(); }
  PromoteMeleeRankPop();
  void onEnter() override;

 private:
  void onRankInfoCb(ClanMeleeModel& model);
  void fillRow(Widget& row, size_t index);

  int myRank_ = 0;
  // Kept beyond the response, because fillRow() looks up each clan here by its index.
  Dictionary<ClanRankVo> clans_;
  RowList* rows_;
  TextView* ownRank_;
  Pending<ClanMeleeModel> request_;
};
