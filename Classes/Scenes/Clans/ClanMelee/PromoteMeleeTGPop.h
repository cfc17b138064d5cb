/*
 * Declares two pop-ups that take their data from a PromoteMeleeModel, each with its own request
 * and its own enterCb() for the answer. The first opens without arguments and reacts to taps on
 * widgets; the second is opened for one clan id and keeps the member records by which its rows are
 * filled.
 */
#pragma once
#include "Model/Clans/ClanMelee/PromoteMeleeModel.h"
#include "Net/Pending.h"
#include "Scenes/Clans/ClanMelee/MeleePop.h"
#include "engine/ui/rows.h"

// The present scores of the three clans.
class PromoteMeleeTGPop : public MeleePop {
 public:
  static PromoteMeleeTGPop* show() { return Pop::show<PromoteMeleeTGPop>(); }
  PromoteMeleeTGPop() : MeleePop("PromoteMeleeTGPop.json") {}
  void onEnter() override;

 private:
  void enterCb(PromoteMeleeModel& model);
  void showMembers(Widget* button);
  Pending<PromoteMeleeModel> request_;
};

// The scores of one clan's members.
class PromoteMeleeTGMemberPop : public MeleePop {
 public:
  static PromoteMeleeTGMemberPop* show(int corpsId) { return Pop::show<PromoteMeleeTGMemberPop>(corpsId); }
  explicit PromoteMeleeTGMemberPop(int corpsId);
  void onEnter() override;

 private:
  void enterCb(PromoteMeleeModel& model);
  void fillRow(Widget& row, size_t index);

  // Fixed at construction: an open pop-up stays with one clan, and another clan needs a new
  // pop-up.
  const int corpsId_;
  Dictionary<PromoteMeleeTgMemberVo> members_;
  RowList* rows_;
  Pending<PromoteMeleeModel> request_;
};
