#pragma once
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The kit hub: what the squad wears, and the bonus of all kits.
class ClothLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void updateInfo();
  void updateTip();
  void bagBtnCallback();
  void gzBtnCallback();

  Widget *kit_ = nullptr, *title_ = nullptr, *bonuses_ = nullptr;
  TipItem* tip_ = nullptr;
};
