#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Util/Team/SetBonus.h"

// The set bonuses of all clubs, or of all countries; the lineup's own comes first and shows the steps that it earns.
//   LineupClubPop::show(bonus);
class LineupClubPop : public Pop {
 public:
  enum class Step { Foreign, Short, Earned };  // shown in grey, white and red
  static LineupClubPop* show(const SetBonus& bonus, bool byCountry = false) {
    return Pop::show<LineupClubPop>(bonus, byCountry);
  }
  static Step stepOf(const SetBonus& bonus, bool byCountry, int club, int step);  // steps count from 1

  LineupClubPop(const SetBonus& bonus, bool byCountry) : bonus_(bonus), byCountry_(byCountry) {}
  bool init() override;

 private:
  SetBonus bonus_;
  bool byCountry_;
};
