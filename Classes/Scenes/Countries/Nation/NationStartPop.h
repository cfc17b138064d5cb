/*
 * Supplies the base pop-up with its layout and its own search request, whose pending state start_
 * holds for the pop-up.
 */
#pragma once
#include "Model/Countries/Nation/NationModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/MatchUpPop.h"

class NationStartPop : public MatchUpPop {
 public:
  static NationStartPop* show() { return Pop::show<NationStartPop>(); }
  NationStartPop() : MatchUpPop("NationPiPeiPop.json", "EnterNationMatch") {}

 private:
  void search() override;
  void onStartCb(NationModel& model);

  Pending<NationModel> start_;
};
