#pragma once
#include "Model/Equipment/Equip/EquipAchieveModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class TipItem;

// Base of the showroom and of its exhibits: how far the whole collection is, and the ways to its levels and its
// ranking.
class EquipCollectionPage : public SubLayer {
 public:
  void onEnter() override;

 protected:
  // The layout hangs from the title, in "on". The answer is the button in the middle of the back bar.
  ControlButton* initLayout(Node& on, std::string_view layout, std::string_view buttonKey, Tap tap);
  bool takeSummary(const EquipAchieveModle& model);  // false: the request has failed, which is said

  Widget* root_ = nullptr;
  Pending<EquipAchieveModle> request_;

 private:
  void updateAwardTip();
  void viewCallback(Widget* button, TouchEvent event);
  void rankBtnCallback();

  TipItem* awardTip_ = nullptr;
  int collect_ = 0;
};
