#pragma once
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Scenes/Common/Cards/LargeItem.h"

// A small square with a piece of equipment, for lists and slots.
class EquipSmallItem : public RecordItem<ConfigEquipItem> {
 public:
  EquipSmallItem() : RecordItem("equipbkg000.png") {}
  FIELD(bool, ShowRemould, true)

  void setConfigData(const Ref<ConfigEquipItem>& item, bool showLevel);  // showLevel false: shows the count instead
  void setEquipType(int type);                                           // picture of an empty slot
  void setGrayEnabled(bool shown);
  void updateRemoValue(int value);
  void setAnim(bool glows);
  void setAnimaColor(Color color);
  void onEnter() override;

 private:
  void glow();
  Sprite* glow_ = nullptr;
};

// The large card of a piece of equipment.
class EquipBigItem : public LargeItem<ConfigEquipItem> {
 public:
  void setConfigData(const Ref<ConfigEquipItem>& item);
  void updateEquipRemouldValue(int value);
};
