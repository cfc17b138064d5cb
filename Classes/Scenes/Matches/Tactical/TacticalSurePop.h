#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"

// Asks for confirmation before the hero uses what a block offers.
class TacticalSurePop : public Pop {
 public:
  enum Kind { kCheerleaders, kInfirmary, kAppeal, kObstacle, kRest };
  // "far": the hero has to go there first. "recovery": percentage that a rest restores.
  static TacticalSurePop* show(int kind, bool can, bool far, const PopCallback& yes, int recovery = 0) {
    return Pop::show<TacticalSurePop>(Kind(kind), can, far, yes, recovery);
  }
  TacticalSurePop(Kind kind, bool can, bool far, const PopCallback& yes, int recovery)
      : kind_(kind), can_(can), far_(far), yes_(yes), recovery_(recovery) {}
  bool init() override;

 private:
  void sureBtnCallback();
  const Kind kind_;
  const bool can_, far_;
  const PopCallback yes_;
  const int recovery_;
};
