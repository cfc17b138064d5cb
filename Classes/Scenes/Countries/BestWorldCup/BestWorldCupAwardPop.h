#pragma once
#include "Model/Countries/BestWorldCup/BestWorldCupModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimPop.h"

// The awards for scores in the cup. Posts kUpdated with an integer: whether an award can still be claimed.
class BestWorldCupAwardPop : public ClaimPop {
 public:
  static constexpr char kUpdated[] = "BestWorldCupUpdateAward";
  static BestWorldCupAwardPop* show() { return Pop::show<BestWorldCupAwardPop>(); }
  bool init() override;
  void onEnter() override;

 private:
  void requestEnter();
  void enterCb(BestWorldCupModel& model);
  void claim(const Claim& award) override;
  void onLignquCb(BestWorldCupModel& model);

  int claimed_ = 0;
  Pending<BestWorldCupModel> request_;
};
