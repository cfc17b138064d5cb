#pragma once
#include <vector>

#include "Data/Items/CommonEquipCollectData.h"
#include "Scenes/Collections/Collection/EquipCollectionPage.h"

class MixedRowList;

// The sets of one kind in the equipment collection. A position can be activated if the club has its piece. A complete
// set strengthens the lineup.
class EquipActiveLayer : public EquipCollectionPage {
 public:
  EquipActiveLayer(int equipType, int exhibit) : equipType_(equipType), exhibit_(exhibit) {}  // both count from 1
  bool init() override;
  void onEnter() override;

 private:
  void showSet(Widget& row, size_t index);
  void showPosition(Widget& item, const EquipAchieveVo& set, int position);
  void takePositions(const EquipAchieveModle& model);
  void reload();

  void enterCb(EquipAchieveModle& model);
  void activeCallback(Control* button);
  void activeCb(EquipAchieveModle& model);
  void onekeyBtnCallback();
  void activeAllCb(EquipAchieveModle& model);
  void announceActivation();

  int equipType_, exhibit_;
  std::vector<EquipAchieveVo> sets_;
  CommonEquipCollectData::Rows positions_;
  EquipAchieveVo requestedPosition_;  // the last position that was activated on its own
  MixedRowList* list_ = nullptr;
  ControlButton* oneKey_ = nullptr;
};
