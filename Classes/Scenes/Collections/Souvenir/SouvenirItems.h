#pragma once
#include "Data/Items/SouvenirData.h"
#include "Scenes/Common/Cards/BoardItem.h"
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Scenes/Common/Labels/CoinLabels.h"

struct ConfigSouvenirItem : ConfigItem {
  explicit ConfigSouvenirItem(const SouvenirVo& souvenir) : souvenirVo(souvenir) {}
  static Ref<ConfigSouvenirItem> ofOwned(long long id);  // null: the club has no such souvenir
  SouvenirVo souvenirVo;
};

// Small tile for lists and slots.
class SouvenirSmallItem : public RecordItem<ConfigSouvenirItem> {
 public:
  SouvenirSmallItem() : RecordItem("equipbkg000.png") {}
  void setConfigData(const Ref<ConfigSouvenirItem>& item);
  void setGrayEnabled(bool grey);
};

class SouvenirBigItem : public RecordItem<ConfigSouvenirItem> {
 public:
  SouvenirBigItem() : RecordItem("cardbkg0.png") {}
  void setConfigData(const Ref<ConfigSouvenirItem>& item);
  void setGrayEnabled(bool grey) { greyBoard(grey); }
};

// An amount of the material that pays for levels.
class SouvenirMaterialLabel : public LabelCoin {
 public:
  static constexpr Color kColor{0, 255, 168};
  explicit SouvenirMaterialLabel(const char* name);
  // Adds the amount that the club has, after a caption at the bottom of a panel.
  static SouvenirMaterialLabel* addHeld(Node& sheet, const std::string& caption);
};
