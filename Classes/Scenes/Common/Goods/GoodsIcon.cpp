#include "Scenes/Common/Goods/GoodsIcon.h"

#include "Base/Texts.h"
#include "Control/SmallControls.h"
#include "Data/Items/Equipment.h"
#include "Data/Names/Goods.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/PlayerSkin.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Common/Goods/GoodsItems.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Util/Helpers/Util.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Power/ManagerUtil.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

namespace {

struct Wish {
  const GoodsVo& goods;
  bool showNum;
  int parentTag, childTag;
  int id() const { return goods.getGoodsId(); }
  int count() const { return showNum ? goods.getGoodsNum() : 0; }
  const GoodsExVo* more() const { return as<GoodsExVo>(static_cast<const Object*>(&goods)); }
};
struct Icon {
  Ref<TapItem> widget;
  std::string name;
  Ref<Object> shown;         // by a tap; none: it cannot be tapped
  bool ownPriority = false;  // it keeps its widget's, whatever the caller asks
};

void rate(PlayerInstanceVo& card) { card.setZonghe(user().getNackedPlayerZhanli(card)); }

Icon playerIcon(const Wish& wish, const Ref<ConfigCardItem>& item) {
  item->setCardNum(wish.count());
  auto widget = make<CardSmallItem>();
  widget->setConfigData(item, !wish.showNum);
  return {widget, item->playerVo.getName(), item};
}

Ref<ConfigCardItem> player(const Wish& wish) {
  auto item = make<ConfigCardItem>();
  PlayerData::getInstance()->getPlayerInfoById(wish.id(), item->playerVo);
  item->playerVo.setLevel(std::max(static_cast<int>(wish.goods.getLevel()), 1));
  return item;
}

Icon makePlayer(const Wish& wish) {
  const Ref<ConfigCardItem> item = player(wish);
  rate(item->playerVo);
  return playerIcon(wish, item);
}

Icon makeHonourPlayer(const Wish& wish) {
  auto item = make<ConfigCardItem>();
  PlayerInstanceVo& card = item->playerVo;
  PlayerData::getInstance()->getPlayerInfoById(wish.id(), card);
  card.setLevel(1);
  card.setStar(1);
  card.setGradation(1);
  card.setHonourPlayerType(card.getPlayerType());
  card.setPlayerType(-1);
  PlayerUtil::getInstance()->calcHonourPlayerPro(card);
  for (int PlayerInstanceVo::*attribute :
       {&PlayerInstanceVo::mSheMen, &PlayerInstanceVo::mDaiQiu, &PlayerInstanceVo::mChuanQiu,
        &PlayerInstanceVo::mJieWei, &PlayerInstanceVo::mQiangDuan, &PlayerInstanceVo::mDingRen,
        &PlayerInstanceVo::mPuJiu, &PlayerInstanceVo::m1VS1})
    card.*attribute = 0;
  rate(card);
  return playerIcon(wish, item);
}

Icon equipmentIcon(const Wish& wish, bool withLevel) {
  auto item = make<ConfigEquipItem>();
  Equipment::getInstance()->getEquipInfoById(wish.id(), item->equipVo);
  if (withLevel) item->equipVo.setLevel(std::max(static_cast<int>(wish.goods.getLevel()), 1));
  item->setEquipNum(wish.count());
  auto widget = make<EquipSmallItem>();
  widget->setConfigData(item, !wish.showNum);
  return {widget, item->equipVo.getName(), item};
}

Icon makeEquipment(const Wish& wish) { return equipmentIcon(wish, true); }

// A random player or piece: what it is stays hidden.
Icon hide(Icon icon) {
  icon.widget->add(make<Sprite>("headrand.png"), icon.widget->size().middle());
  icon.shown = {};
  icon.ownPriority = true;
  return icon;
}
Icon makeHiddenPlayer(const Wish& wish) { return hide(playerIcon(wish, player(wish))); }
Icon makeHiddenEquipment(const Wish& wish) { return hide(equipmentIcon(wish, false)); }

Icon makeItem(const Wish& wish) {
  auto item = make<ConfigPropertySmallItem>();
  item->propertyVo = make<PropertyVo>();
  PropertyVo& goods = *item->propertyVo;
  Property::getInstance()->getPropertyByType(wish.id(), goods);
  goods.setPropId(wish.id());
  goods.setPropType(wish.goods.getGoodsType());
  goods.setParentTag(wish.parentTag);
  goods.setChildTag(wish.childTag);
  goods.setPropNum(wish.count());
  goods.setBigNum(wish.showNum ? wish.goods.getBigNum() : 0);
  auto widget = make<PropertySmallItem>();
  widget->setConfigData(item);
  const bool isHidden = wish.id() >= 1157 && wish.id() <= 1167;
  const bool tells = !isHidden && goods.getClickStatus() != 0 && !goods.getName().empty();
  return {widget, goods.getName(), tells ? item->propertyVo : Ref<PropertyVo>()};
}

Icon makePicture(int picture, const std::string& name) {
  return {make<GmTouchSprite>(GmControl::getImageNameOrDefault(format("%d.png", picture), "798.png")), name, {}, true};
}
Icon makeNamedPicture(const Wish& wish) {
  const GoodsExVo* more = wish.more();
  return more ? makePicture(more->getIcon1(), more->getName()) : makePicture(wish.id(), "");
}
Icon makePlainPicture(const Wish& wish) { return makePicture(wish.id(), ""); }

template <class W>
Icon makeDebris(const Wish& wish, void (DebrisData::*read)(int, DebrisVo&)) {
  auto item = make<ConfigDebrisItem>();
  (DebrisData::getInstance()->*read)(wish.id(), item->debrisVo);
  item->setDebrisNum(wish.goods.getGoodsNum());
  auto widget = make<W>();
  widget->setConfigData(item, wish.showNum);
  return {widget, item->debrisVo.getName(), item};
}
Icon makePlayerDebris(const Wish& wish) { return makeDebris<DebrisItem>(wish, &DebrisData::getDebrisInfoById); }
Icon makeEquipmentDebris(const Wish& wish) {
  return makeDebris<EquipDebrisItem>(wish, &DebrisData::getEquipInfoByDebrisId);
}

template <class W>
Icon makePackage(const Wish& wish) {
  if (!wish.more()) return {};
  auto goods = make<GoodsExVo>(*wish.more());
  auto widget = make<W>();
  widget->setConfigData(goods, wish.showNum);
  return {widget, goods->getName(), goods->getName().empty() ? Ref<GoodsExVo>() : goods};
}

Icon makeCoach(const Wish& wish) {
  auto item = make<ConfigCoachItem>();
  CoachData::getInstance()->getCoachInfoById(wish.id(), item->coachVo);
  item->setCardNum(wish.count());
  auto widget = make<CoachSmallItem>();
  widget->setConfigData(item, !wish.showNum);
  return {widget, item->coachVo.getName(), item};
}

Icon makeBadge(const Wish& wish) {
  auto item = make<ConfigBadgeItem>();
  BadgeInfo::getInstance()->getBadgeInfoById(wish.id(), item->badgeVo);
  item->setNum(wish.count());
  auto widget = make<BadgeSmallItem>();
  widget->setConfigData(item, wish.showNum);
  const std::string name = item->badgeVo.getName();
  return {widget, name, name.empty() ? Ref<BadgeVo>() : make<BadgeVo>(item->badgeVo)};
}

Icon makeKit(const Wish& wish) {
  auto item = make<ConfigClothItem>();
  TeamClothData::getInstance()->getTeamClothInfo(wish.id(), user().teamInfo.getClub(), item->clothVo);
  item->setClothNum(wish.count());
  auto widget = make<ClothSmallItem>();
  widget->setConfigData(item);
  return {widget, item->clothVo.getName(), item};
}

Icon makeSkinDebris(const Wish& wish) {
  PlayerSkinVo skin;
  PlayerSkin::getInstance()->getPlayerSkinInfoById(wish.id(), skin);
  if (!wish.more() || skin.getId() <= 0) return {};
  auto widget = make<CardSkinDebrisItem>();
  widget->setConfigData(make<GoodsExVo>(*wish.more()), wish.showNum);
  return {widget, skin.getName(), make<Box<int>>(wish.id())};
}

Icon makeClerk(const Wish& wish) {
  auto item = make<ConfigClerkItem>();
  ManagerUtil::getInstance()->getClerkInfoById(wish.id(), item->clerkVo);
  item->clerkVo.setCurNum(wish.goods.getGoodsNum());
  auto widget = make<ClerkSmallItem>();
  widget->setConfigData(item, false, true);
  if (wish.showNum) widget->showClerkNum();
  return {widget, item->clerkVo.getName(), item};
}

Icon makeFightSpirit(const Wish& wish) {
  auto item = make<CongigFightSpiritItem>();
  FightSpiritVo& card = item->fightSpiritVo;
  FightSpiritData::getInstance()->getFightSpiritInfoById(wish.id(), card);
  card.setPropId(wish.id());
  card.setPropType(wish.goods.getGoodsType());
  card.setPropNum(wish.count());
  auto widget = make<FightSpiritItem>();
  widget->setConfigData(item);
  return {widget, card.getName(), make<FightSpiritVo>(card)};
}

constexpr Icon (*kMakers[])(const Wish&) = {nullptr,
                                            makePlayer,
                                            makeEquipment,
                                            makeItem,
                                            makeNamedPicture,
                                            makePlayerDebris,
                                            makeHiddenPlayer,
                                            makeHiddenEquipment,
                                            nullptr,
                                            makePackage<CardPackageItem>,
                                            makeEquipmentDebris,
                                            makeCoach,
                                            nullptr,
                                            makePlainPicture,
                                            makeBadge,
                                            makeKit,
                                            makePackage<PackageChooseItem>,
                                            makeSkinDebris,
                                            makeClerk,
                                            makeHonourPlayer,
                                            nullptr,
                                            makeFightSpirit};

// Below the icon; long ones smaller, so that neighbours can be read.
void addName(Node& icon, const std::string& name) {
  auto label = make<Label>(name, 22.0f);
  label->setAnchor(0.5f, 0.5f);
  shrinkToWidth(*label, icon.width() * 1.12f);
  icon.add(label, icon.width() / 2, -14);
}

}  // namespace

Ref<TapItem> goodsIcon(const GoodsVo& goods, const GoodsIcon& icon) {
  const int type = goods.getGoodsType();
  if (type < 0 || type >= static_cast<int>(std::size(kMakers)) || !kMakers[type]) return {};
  const std::vector<std::string> tag = Util::split(icon.over, "-");
  const bool known = tag.size() == 1 || tag.size() == 2;
  const Icon made = kMakers[type]({goods, icon.counts, known ? toInt(tag[0]) : 0, tag.size() == 2 ? toInt(tag[1]) : 0});
  const Ref<TapItem>& widget = made.widget;
  if (!widget) return {};
  widget->setName(made.name);
  if (!made.ownPriority) widget->setTouchPriority(icon.priority);
  widget->setUserObject(made.shown);
  if (icon.tells && made.shown) widget->onTap(PropertyUtil::getInstance(), &PropertyUtil::showInfo);
  if (icon.named && !made.name.empty()) addName(*widget, made.name);
  return widget;
}

std::string PropertyUtil::getPropertyName(const GoodsVo& goods) {
  const int id = goods.getGoodsId();
  switch (goods.getGoodsType()) {
    case goods::kPlayer:
    case goods::kHonourPlayer: {
      PlayerInstanceVo card;
      PlayerData::getInstance()->getPlayerInfoById(id, card);
      return card.getName();
    }
    case goods::kEquipment: {
      EquipmentInstanceVo piece;
      Equipment::getInstance()->getEquipInfoById(id, piece);
      return piece.getName();
    }
    case goods::kItem: {
      PropertyVo item;
      Property::getInstance()->getPropertyByType(id, item);
      return item.getName();
    }
    case goods::kPackage:
      return texts::recruit("package");
    case goods::kPlayerDebris:
    case goods::kEquipmentDebris: {
      DebrisVo debris;
      if (goods.getGoodsType() == goods::kPlayerDebris)
        DebrisData::getInstance()->getDebrisInfoById(id, debris);
      else
        DebrisData::getInstance()->getEquipInfoByDebrisId(id, debris);
      return debris.getName() + texts::recruit("debris");
    }
    case goods::kHiddenPlayer:
      return texts::recruit("card");
    case goods::kHiddenEquipment:
      return texts::recruit("equip");
    case goods::kCardPackage: {
      const auto* package = as<GoodsExVo>(static_cast<const Object*>(&goods));
      return package ? package->getName() : "";
    }
    case goods::kBadge: {
      BadgeVo badge;
      BadgeInfo::getInstance()->getBadgeInfoById(id, badge);
      return badge.getName();
    }
    default:
      return "";
  }
}
