#pragma once
#include "Model/Clans/ClanMelee/MeleeRecords.h"
#include "Scenes/Common/Pages/ScreenPage.h"

// The final result of the melee for its three clans.
class PromoteMeleeResultLayer : public ScreenPage {
 public:
  explicit PromoteMeleeResultLayer(const Ref<PromoteMeleeMainVo>& ended);
  bool backKey() override { return close(), true; }

 private:
  void close();
};
