#pragma once
#include "Model/Clans/ClanMelee/MeleeRecords.h"
#include "Scenes/Clans/ClanMelee/MeleePop.h"

// Describes a point of the map, with buttons for what the player can do there.
class PromoteMeleeSYPop : public MeleePop {
 public:
  enum Action { kNone = 0, kView = 101, kChallenge = 102, kGiveUp = 103, kLeadersChallenge = 104 };
  // "adjacent": whether the point is next to one of the player's clan. Other points can't be attacked.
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
