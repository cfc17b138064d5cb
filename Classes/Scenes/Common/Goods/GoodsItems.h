#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Scenes/Common/Cards/BoardItem.h"
#include "Scenes/Common/Cards/DisplayRecords.h"

// Small squares, one class for each kind of goods. Without a record, only the empty board is shown.

// An item.
class PropertySmallItem : public RecordItem<ConfigPropertySmallItem> {
 public:
  PropertySmallItem() : RecordItem("propertybkg000.png") {}
  void setConfigData(const Ref<ConfigPropertySmallItem>& item);
};

// Shards that make a player.
class DebrisItem : public RecordItem<ConfigDebrisItem> {
 public:
  DebrisItem() : RecordItem("headbkg.png") {}
  void setConfigData(const Ref<ConfigDebrisItem>& item, bool showNum);
};

// Shards that make a piece of equipment.
class EquipDebrisItem : public RecordItem<ConfigDebrisItem> {
 public:
  EquipDebrisItem() : RecordItem("equipbkg000.png") {}
  void setConfigData(const Ref<ConfigDebrisItem>& item, bool showNum);
};

// A badge.
class BadgeSmallItem : public RecordItem<ConfigBadgeItem> {
 public:
  BadgeSmallItem() : RecordItem("headbkg.png") {}
  void setConfigData(const Ref<ConfigBadgeItem>& item, bool showNum);
};

// A kit.
class ClothSmallItem : public RecordItem<ConfigClothItem> {
 public:
  ClothSmallItem() : RecordItem("propertybkg000.png") {}
  void setConfigData(const Ref<ConfigClothItem>& item);
  void setGrayEnabled(bool grey);
};

// A fight spirit: a sixth of a wheel, turned to its slot.
class FightSpiritItem : public RecordItem<CongigFightSpiritItem> {
 public:
  FightSpiritItem() : RecordItem("propertybkg000.png") {}
  void setConfigData(const Ref<CongigFightSpiritItem>& item);
  void setGrayEnabled(bool grey);
};

// Shards of a player's skin.
class CardSkinDebrisItem : public RecordItem<GoodsExVo> {
 public:
  CardSkinDebrisItem() : RecordItem("headbkg.png", {.needsHandler = true}) {}
  void setConfigData(const Ref<GoodsExVo>& goods, bool showNum);
};

// Base of packages, with an optional mark in the corner.
class PackageItem : public RecordItem<GoodsExVo> {
 public:
  void setConfigData(const Ref<GoodsExVo>& goods, bool showNum);

 protected:
  explicit PackageItem(bool hasMark) : RecordItem("headbkg.png"), hasMark_(hasMark) {}

 private:
  bool hasMark_;
};
// A package with a mark.
struct CardPackageItem : PackageItem {
  CardPackageItem() : PackageItem(true) {}
};
struct PackageChooseItem : PackageItem {  // the player chooses one of the things in it
  PackageChooseItem() : PackageItem(false) {}
};
