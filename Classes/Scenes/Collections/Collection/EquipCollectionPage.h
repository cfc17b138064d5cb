#pragma once
#include "Model/Equipment/Equip/EquipAchieveModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class TipItem;

// Base of the showroom and its exhibits. Shows the progress of the whole collection, and opens its levels and its
// ranking.
class EquipCollectionPage : public SubLayer {
 public:
  void onEnter() override;

 protected:
  // Adds the layout to "on", below the title. Returns the button in the middle of the back bar.
  ControlButton* initLayout(Node& on, std::string_view layout, std::string_view buttonKey, Tap tap);
  bool takeSummary(const EquipAchieveModle& model);  // false: the request has failed, and its message was shown

  Widget* root_ = nullptr;
  Pending<EquipAchieveModle> request_;

 private:
  void updateAwardTip();
  void viewCallback(Widget* button, TouchEvent event);
  void rankBtnCallback();

  TipItem* awardTip_ = nullptr;
  int collect_ = 0;
};
