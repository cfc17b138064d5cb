#pragma once
#include "Model/Clans/ClanMelee/MeleeRecords.h"
#include "Scenes/Clans/ClanMelee/MeleePop.h"

// A point of the map with what can be done there.
class PromoteMeleeSYPop : public MeleePop {
 public:
  enum Action { kNone = 0, kView = 101, kChallenge = 102, kGiveUp = 103, kLeadersChallenge = 104 };
  // "adjacent": it borders on what the player's clan owns; no other can be attacked.
  static PromoteMeleeSYPop* show(const PromoteMeleeGrapVo& point, bool leader, bool adjacent, const Call<int>& chosen) {
    return Pop::show<PromoteMeleeSYPop>(point, leader, adjacent, chosen);
  }
  PromoteMeleeSYPop(const PromoteMeleeGrapVo& point, bool leader, bool adjacent, const Call<int>& chosen);

 private:
  void describe(const PromoteMeleeGrapVo& point);
  void offer(Action left, Action middle, Action right);
  void handBtnCallback(Widget* button);

  const bool adjacent_;
  const Call<int> chosen_;
};
