// The large card of goods, and what a tap on goods opens.
#include <algorithm>

#include "Control/Doors.h"
#include "Data/Items/Equipment.h"
#include "Data/Names/Goods.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Common/Goods/CardPackageInfo.h"
#include "Scenes/Common/Goods/PackagePops.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace {

// How long the text pops of packages and badges stay open; items use a pop without this limit.
constexpr float kSeconds = 1.5f;

Ref<ConfigCardItem> freshPlayer(int playerId, bool isHonourPlayer = false) {
  auto item = make<ConfigCardItem>();
  PlayerInstanceVo& card = item->playerVo;
  PlayerData::getInstance()->getPlayerInfoById(playerId, card);
  card.setLevel(1);
  if (isHonourPlayer) card.setStar(1);
  // Calculated last, because level and star are already part of the card that is passed in.
  card.setZonghe(user().getNackedPlayerZhanli(card));
  return item;
}

Ref<ConfigEquipItem> freshEquipment(int equipmentId) {
  auto item = make<ConfigEquipItem>();
  Equipment::getInstance()->getEquipInfoById(equipmentId, item->equipVo);
  item->equipVo.setLevel(1);
  return item;
}

// Shards show what they make.
void showWhole(const DebrisVo& debris) {
  // A debris id above 0 leads to a player; otherwise the shards belong to equipment, whose id is
  // converted with toInt().
  if (debris.getDebrisId() > 0)
    openScreen("NewCardInfoLayer", freshPlayer(debris.getDebrisId()));
  else
    openScreen("GoodsInfoLayer", freshEquipment(toInt(debris.getEquipId())));
}

void showPackage(const GoodsExVo& package) {
  if (package.getGoodsType() == goods::kChoice)
    PackagePreviewPop::show(package.propList);
  else
    CardPackageInfo::show(package.getName(), package.getDesc(), kSeconds);
}

template <class W, class R>
Ref<TapItem> card(const Ref<R>& item) {
  auto widget = make<W>();
  widget->setConfigData(item);
  // showInfo() finds out from this record what to open, so a card without it would not react.
  widget->setUserObject(item);
  return widget;
}

}  // namespace

// Chooses by the type of the widget's user object, not by goods type, and takes the first branch
// that fits. A record of another type opens nothing. Records made for a widget must therefore be
// of one of the types tested here.
void PropertyUtil::showInfo(Node* widget) {
  const Ref<Object> shown(widget ? widget->userObject() : nullptr);
  if (auto* coach = as<ConfigCoachItem>(shown.get())) {
    // Writes to the widget's own record, so the coach stays at level 1 and star 1 afterwards.
    coach->coachVo.setLevel(1);
    coach->coachVo.setStar(1);
    openScreen("CoachCardInfoLayer", shown);
  } else if (as<ConfigCardItem>(shown.get())) {
    openScreen("NewCardInfoLayer", shown);
  } else if (as<ConfigEquipItem>(shown.get())) {
    openScreen("GoodsInfoLayer", shown);
  } else if (as<ConfigClothItem>(shown.get())) {
    openScreen("ClothInfoLayer", shown);
  } else if (as<ConfigClerkItem>(shown.get())) {
    openScreen("ClerkCardInfoLayer", shown);
  } else if (as<FightSpiritVo>(shown.get())) {
    // Matches the bare FightSpiritVo, so a widget has to store that and not the item around it.
    openScreen("FightSpiritInfoLayer", shown);
  } else if (as<Box<int>>(shown.get())) {
    // The box holds nothing but a number, so any widget with a boxed int as its user object leads
    // to the skin screen.
    openScreen("PlayerSkinLayer", shown);
  } else if (auto* debris = as<ConfigDebrisItem>(shown.get())) {
    showWhole(debris->debrisVo);
  } else if (auto* package = as<GoodsExVo>(shown.get())) {
    showPackage(*package);
  } else if (auto* badge = as<BadgeVo>(shown.get())) {
    CardPackageInfo::show(badge->getName(), badge->getDesc(), kSeconds);
  } else if (auto* item = as<PropertyVo>(shown.get())) {
    CardPackageInfo::show(*item);
  }
}

Ref<TapItem> PropertyUtil::CreateBigProperty(int id, int goodsType, bool touchable) {
  Ref<TapItem> widget;
  switch (goodsType) {
    case 1:
    case 19:
      // Types 1 and 19 share the widget; only 19 sets the star to 1.
      widget = card<CardItem>(freshPlayer(id, goodsType == 19));
      break;
    case 2:
      widget = card<EquipBigItem>(freshEquipment(id));
      break;
    case 11: {
      auto item = make<ConfigCoachItem>();
      CoachData::getInstance()->getCoachInfoById(id, item->coachVo);
      item->coachVo.setLevel(1);
      item->coachVo.setStar(std::max(item->coachVo.getStar(), 1));  // a card without stars would stay empty
      widget = card<CoachBigItem>(item);
      break;
    }
    default:
      // Leaves before the tap is attached, as there is no widget to attach it to.
      return {};
  }
  // Without "touchable" the record is still in the widget, so a caller can pass it to showInfo()
  // itself.
  if (touchable) widget->onTap(this, &PropertyUtil::showInfo);
  return widget;
}
