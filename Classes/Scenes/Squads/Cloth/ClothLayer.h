#pragma once
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Squads/Cloth/KitMode.h"

// The kit hub: the kit that the squad wears, and the sum of all kits' bonuses.
class ClothLayer : public SubLayer {
 public:
  explicit ClothLayer(const KitMode& mode = kClubKits) : mode_(mode) {}
  bool init() override;
  void onEnter() override;

 private:
  void updateInfo();
  void updateTip();
  void bagBtnCallback();
  void gzBtnCallback();

  const KitMode& mode_;
  Widget *kit_ = nullptr, *title_ = nullptr, *bonuses_ = nullptr;
  TipItem* tip_ = nullptr;
};
