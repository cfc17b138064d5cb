#pragma once
#include "Data/Records/DisplayRecords.h"
#include "Scenes/Common/Cards/LargeItem.h"

// A piece of equipment in lists and slots.
class EquipSmallItem : public RecordItem<ConfigEquipItem> {
 public:
  EquipSmallItem() : RecordItem("equipbkg000.png") {}
  FIELD(bool, ShowRemould, true)

  void setConfigData(const Ref<ConfigEquipItem>& item, bool showLevel);  // else the count
  void setEquipType(int type);                                           // the look of an empty slot
  void setGrayEnabled(bool shown);
  void updateRemoValue(int value);
  void setAnim(bool glows);
  void setAnimaColor(Color color);
  void onEnter() override;

 private:
  void glow();
  Sprite* glow_ = nullptr;
};

class EquipBigItem : public LargeItem<ConfigEquipItem> {
 public:
  void setConfigData(const Ref<ConfigEquipItem>& item);
  void updateEquipRemouldValue(int value);
};
