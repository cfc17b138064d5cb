#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Asks before the hero uses what a block offers. The yes is "TAresetPopType" with 0.
class TacticalSurePop : public Pop {
 public:
  enum Kind { kCheerleaders, kInfirmary, kAppeal, kObstacle, kRest };
  // "far": he has to go there first. "recovery": of a rest, in percent.
  static TacticalSurePop* show(int kind, bool can, bool far, int recovery = 0) {
    return Pop::show<TacticalSurePop>(Kind(kind), can, far, recovery);
  }
  TacticalSurePop(Kind kind, bool can, bool far, int recovery)
      : kind_(kind), can_(can), far_(far), recovery_(recovery) {}
  bool init() override;

 private:
  void sureBtnCallback();
  const Kind kind_;
  const bool can_, far_;
  const int recovery_;
};
