#pragma once
#include <array>

#include "Scenes/Collections/Collection/EquipCollectionPage.h"
#include "Util/Team/EquipCollection.h"

// The entrance of the equipment collection, with an exhibit for each of its four kinds.
class EquipShowRoomLayer : public EquipCollectionPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void enterCb(EquipAchieveModle& model);
  void itemCallback(Widget* button, TouchEvent event);
  void scsxBtnCallback();

  std::array<TipItem*, equipCollection::kKinds> tips_{};  // red dot of each exhibit
};
