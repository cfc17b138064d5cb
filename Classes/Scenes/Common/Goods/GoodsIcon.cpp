/*
 * Builds the small icons, names and large cards of goods and opens what a tap on them shows, all
 * driven by the table kKinds. goodsIcon() finds the row by goods type, lets its function make an
 * Icon from a Wish, and stores the record in the widget as user object. On a tap, showGoodsInfo()
 * searches the table again, but by the type of that record and not by goods type. A function that
 * returns a new type of record therefore needs a row whose Info recognises it.
 */
#include "Scenes/Common/Goods/GoodsIcon.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/SmallControls.h"
#include "Data/Items/Equipment.h"
#include "Data/Names/Goods.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/PlayerSkin.h"
#include "Data/Unknown.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Cards/NewCard.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Common/Goods/CardPackageInfo.h"
#include "Scenes/Common/Goods/GoodsInfo.h"
#include "Scenes/Common/Goods/GoodsItems.h"
#include "Scenes/Common/Goods/PackagePops.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Util/Helpers/Util.h"
#include "Util/Power/ManagerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/single.h"

namespace {

// What an icon function gets to work with. It refers to the caller's goods without owning them, so
// it must not be kept after the call; records that outlive it are copied.
struct Wish {
  const GoodsVo& goods;
  bool showNum;
  int parentTag, childTag;
  int id() const { return goods.getGoodsId(); }
  // 0 stands for "show no number", so the real number is lost here. Functions that need it in any
  // case read getGoodsNum() themselves.
  int count() const { return showNum ? goods.getGoodsNum() : 0; }
  // Null if the goods are a plain GoodsVo, without the names and icons of a GoodsExVo.
  const GoodsExVo* more() const { return as<GoodsExVo>(static_cast<const Object*>(&goods)); }
};
struct Icon {
  Ref<TapItem> widget;
  std::string name;
  Ref<Object> shown;         // opened by a tap; null: the icon can't be tapped
  bool ownPriority = false;  // keeps the widget's own touch priority, whatever GoodsIcon says
};

Icon playerIcon(const Wish& wish, const Ref<ConfigCardItem>& item) {
  item->setCardNum(wish.count());
  auto widget = make<CardSmallItem>();
  // Mind the sense of the flag: the small widgets of players, equipment and coaches take !showNum,
  // those of shards, packages and badges take showNum.
  widget->setConfigData(item, !wish.showNum);
  return {widget, item->playerVo.getName(), item};
}

// Goods without a level count as level 1.
Ref<ConfigCardItem> player(const Wish& wish) {
  return newCard(wish.id(), std::max(static_cast<int>(wish.goods.getLevel()), 1));
}

Icon makePlayer(const Wish& wish) { return playerIcon(wish, player(wish)); }

Icon makeHonourPlayer(const Wish& wish) {
  const Ref<ConfigCardItem> item = newCard(wish.id());
  PlayerInstanceVo& card = item->playerVo;
  takeNewHonourAttributes(card);
  card.setStar(1);
  card.setGradation(1);
  // The type must be copied before the next line replaces it with -1; in the other order both
  // fields would be -1.
  card.setHonourPlayerType(card.getPlayerType());
  card.setPlayerType(-1);
  // Comes last because the value is calculated from the card as changed above.
  card.setZonghe(user().getNackedPlayerZhanli(card));
  return playerIcon(wish, item);
}

// Without withLevel the record keeps the level that getEquipInfoById() gave it, as for hidden
// equipment.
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

// For a random player or piece of equipment: does not show which one it is.
Icon hide(Icon icon) {
  icon.widget->add(make<Sprite>("headrand.png"), icon.widget->size().middle());
  // goodsIcon() attaches a tap only if there is a record, so "tells" has no effect on these icons.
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
  // The id, type, tags and numbers are written after getPropertyByType() has filled the record, so
  // that these values are the ones that stay.
  goods.setPropId(wish.id());
  goods.setPropType(wish.goods.getGoodsType());
  goods.setParentTag(wish.parentTag);
  goods.setChildTag(wish.childTag);
  goods.setPropNum(wish.count());
  // Both numbers are passed on; PropertySmallItem shows the big one only if the ordinary one is
  // below 1.
  goods.setBigNum(wish.showNum ? wish.goods.getBigNum() : 0);
  auto widget = make<PropertySmallItem>();
  widget->setConfigData(item);
  const bool isHidden = wish.id() >= 1157 && wish.id() <= 1167;
  // An item can be tapped only if its id is outside 1157 to 1167, its click status is not 0 and it
  // has a name.
  const bool tells = !isHidden && goods.getClickStatus() != 0 && !goods.getName().empty();
  // The record for the tap is the PropertyVo itself, not the item around it, because the table
  // looks for a PropertyVo.
  return {widget, goods.getName(), tells ? item->propertyVo : Ref<PropertyVo>()};
}

// Shows the file named after the number, or 798.png if there is none. There is no record, so a tap
// opens nothing, and the widget keeps its own touch priority.
Icon makePicture(int picture, const std::string& name) {
  return {
      make<GmTouchSprite>(GmControl::getImageNameOrDefault(formatted("%d.png", picture), "798.png")), name, {}, true};
}
Icon makeNamedPicture(const Wish& wish) {
  const GoodsExVo* more = wish.more();
  // A GoodsExVo brings its own picture and name. For plain goods the id doubles as the picture's
  // number, and the name stays empty.
  return more ? makePicture(more->getIcon1(), more->getName()) : makePicture(wish.id(), "");
}
Icon makePlainPicture(const Wish& wish) { return makePicture(wish.id(), ""); }

template <class W>
Icon makeDebris(const Wish& wish, void (DebrisData::*read)(int, DebrisVo&)) {
  auto item = make<ConfigDebrisItem>();
  (DebrisData::getInstance()->*read)(wish.id(), item->debrisVo);
  // Sets the real number even if it is not to be shown; the flag below decides about that.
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
  // Plain goods lack what the widget draws. The empty Icon has no widget, so goodsIcon() returns
  // null.
  if (!wish.more()) return {};
  // A copy, so that the widget's record does not depend on the caller's goods.
  auto goods = make<GoodsExVo>(*wish.more());
  auto widget = make<W>();
  widget->setConfigData(goods, wish.showNum);
  // A package without a name gets no record and can't be tapped.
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
  // The tap needs a BadgeVo of its own, since the table does not know ConfigBadgeItem. A badge
  // without a name can't be tapped.
  return {widget, name, name.empty() ? Ref<BadgeVo>() : make<BadgeVo>(item->badgeVo)};
}

Icon makeKit(const Wish& wish) {
  auto item = make<ConfigClothItem>();
  // The lookup takes the user's club as well as the kit's id, so the same goods can give different
  // records for different clubs.
  TeamClothData::getInstance()->getTeamClothInfo(wish.id(), user().teamInfo.getClub(), item->clothVo);
  item->setClothNum(wish.count());
  auto widget = make<ClothSmallItem>();
  widget->setConfigData(item);
  return {widget, item->clothVo.getName(), item};
}

Icon makeSkinDebris(const Wish& wish) {
  PlayerSkinVo skin;
  PlayerSkin::getInstance()->getPlayerSkinInfoById(wish.id(), skin);
  // Needs both the extended record and a known skin; otherwise goodsIcon() returns null.
  if (!wish.more() || skin.getId() <= 0) return {};
  auto widget = make<CardSkinDebrisItem>();
  widget->setConfigData(make<GoodsExVo>(*wish.more()), wish.showNum);
  // The skin screen gets only the id, boxed so that it can be a user object.
  return {widget, skin.getName(), make<Box<int>>(wish.id())};
}

Icon makeClerk(const Wish& wish) {
  auto item = make<ConfigClerkItem>();
  ManagerUtil::getInstance()->getClerkInfoById(wish.id(), item->clerkVo);
  item->clerkVo.setCurNum(wish.goods.getGoodsNum());
  auto widget = make<ClerkSmallItem>();
  widget->setConfigData(item, false, true);
  // The number is already in the record, but is drawn only on this call.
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
  // Hands out a copy of the card, because the table looks for a FightSpiritVo and not for the item
  // that holds it.
  return {widget, card.getName(), make<FightSpiritVo>(card)};
}

// ---- names of goods in texts

std::string playerName(const GoodsVo& goods) {
  PlayerInstanceVo card;
  PlayerData::getInstance()->getPlayerInfoById(goods.getGoodsId(), card);
  return card.getName();
}
std::string equipmentName(const GoodsVo& goods) {
  EquipmentInstanceVo piece;
  Equipment::getInstance()->getEquipInfoById(goods.getGoodsId(), piece);
  return piece.getName();
}
std::string itemName(const GoodsVo& goods) {
  PropertyVo item;
  Property::getInstance()->getPropertyByType(goods.getGoodsId(), item);
  return item.getName();
}
std::string badgeName(const GoodsVo& goods) {
  BadgeVo badge;
  BadgeInfo::getInstance()->getBadgeInfoById(goods.getGoodsId(), badge);
  return badge.getName();
}
// The lookup is a template argument, so that each instance is a plain function that fits into
// Kind::name.
template <void (DebrisData::*read)(int, DebrisVo&)>
std::string debrisName(const GoodsVo& goods) {
  DebrisVo debris;
  (DebrisData::getInstance()->*read)(goods.getGoodsId(), debris);
  return debris.getName() + texts::recruit("debris");
}
std::string cardPackageName(const GoodsVo& goods) {
  const auto* package = as<GoodsExVo>(static_cast<const Object*>(&goods));
  // Only a GoodsExVo carries the name; other goods give an empty text.
  return package ? package->getName() : "";
}
std::string packageName(const GoodsVo&) { return texts::recruit("package"); }
std::string hiddenPlayerName(const GoodsVo&) { return texts::recruit("card"); }
std::string hiddenEquipmentName(const GoodsVo&) { return texts::recruit("equip"); }

// ---- large cards

template <class W, class R>
Ref<TapItem> largeCard(const Ref<R>& item) {
  auto widget = make<W>();
  widget->setConfigData(item);
  // Stored whether or not the card reacts to taps, so that showInfoWhenTapped() can be called on
  // it later.
  widget->setUserObject(item);
  return widget;
}

Ref<TapItem> playerCard(int id) { return largeCard<CardItem>(newCard(id)); }
Ref<TapItem> honourPlayerCard(int id) {
  const Ref<ConfigCardItem> item = newCard(id);
  item->playerVo.setStar(1);
  return largeCard<CardItem>(item);
}

Ref<ConfigEquipItem> newEquipment(int id) {
  auto item = make<ConfigEquipItem>();
  Equipment::getInstance()->getEquipInfoById(id, item->equipVo);
  item->equipVo.setLevel(1);
  return item;
}
Ref<TapItem> equipmentCard(int id) { return largeCard<EquipBigItem>(newEquipment(id)); }

Ref<TapItem> coachCard(int id) {
  auto item = make<ConfigCoachItem>();
  CoachData::getInstance()->getCoachInfoById(id, item->coachVo);
  item->coachVo.setLevel(1);
  item->coachVo.setStar(std::max(item->coachVo.getStar(), 1));  // cards without stars would stay empty
  return largeCard<CoachBigItem>(item);
}

// ---- what a tap opens, depending on the type of the widget's user object

constexpr float kSeconds = 1.5f;

// How to recognise a record and what to open for it. Exactly one of screen and show is set if isOf
// is; without isOf the row is skipped when a tap is handled.
struct Info {
  bool (*isOf)(const Object* shown) = nullptr;
  const char* screen = nullptr;  // opened with the record; null: "show" is called
  void (*show)(Object& shown) = nullptr;
};
template <class R>
constexpr Info opens(const char* screen) {
  return {[](const Object* shown) { return as<R>(shown) != nullptr; }, screen};
}
template <class R, void (*show)(R&)>
constexpr Info tells() {
  // The cast in show relies on isOf having accepted the same object first, which showGoodsInfo()
  // sees to.
  return {[](const Object* shown) { return as<R>(shown) != nullptr; }, nullptr,
          [](Object& shown) { show(static_cast<R&>(shown)); }};
}

// For shards: shows the player or the equipment that they make.
void showWhole(ConfigDebrisItem& item) {
  const DebrisVo& debris = item.debrisVo;
  // A debris id above 0 means shards of a player; otherwise the equipment's id is used.
  if (debris.getDebrisId() > 0)
    openScreen("NewCardInfoLayer", newCard(debris.getDebrisId()));
  else
    openScreen("GoodsInfoLayer", newEquipment(toInt(debris.getEquipId())));
}
void showNewCoach(ConfigCoachItem& item) {
  // Changes the record that the widget holds too, so level 1 and star 1 remain after the screen is
  // closed.
  item.coachVo.setLevel(1);
  item.coachVo.setStar(1);
  openScreen("CoachCardInfoLayer", Ref<Object>(&item));
}
void showPackage(GoodsExVo& package) {
  // A choice lists its contents; other packages show their description for 1.5 seconds.
  if (package.getGoodsType() == goods::kChoice)
    PackagePreviewPop::show(package.propList);
  else
    CardPackageInfo::show(package.getName(), package.getDesc(), kSeconds);
}
void showBadge(BadgeVo& badge) { CardPackageInfo::show(badge.getName(), badge.getDesc(), kSeconds); }
void showItem(PropertyVo& item) { CardPackageInfo::show(item); }

constexpr Info kCard = opens<ConfigCardItem>("NewCardInfoLayer"), kPiece = opens<ConfigEquipItem>("GoodsInfoLayer"),
               kDebris = tells<ConfigDebrisItem, showWhole>(), kPackage = tells<GoodsExVo, showPackage>();

// ---- the table of all kinds of goods

struct Kind {
  int type;
  Icon (*icon)(const Wish&);
  std::string (*name)(const GoodsVo&) = nullptr;
  Info info = {};
  Ref<TapItem> (*card)(int id) = nullptr;
};
// Where several rows have the same type of record, they also share the same Info (kCard, kDebris,
// kPackage), so it does not matter which of them showGoodsInfo() meets first. A new row must keep
// to this.
constexpr Kind kKinds[] = {
    {goods::kPlayer, makePlayer, playerName, kCard, playerCard},
    {goods::kEquipment, makeEquipment, equipmentName, kPiece, equipmentCard},
    {goods::kItem, makeItem, itemName, tells<PropertyVo, showItem>()},
    {goods::kPackage, makeNamedPicture, packageName},
    {goods::kPlayerDebris, makePlayerDebris, debrisName<&DebrisData::getDebrisInfoById>, kDebris},
    {goods::kHiddenPlayer, makeHiddenPlayer, hiddenPlayerName},
    {goods::kHiddenEquipment, makeHiddenEquipment, hiddenEquipmentName},
    {goods::kCardPackage, makePackage<CardPackageItem>, cardPackageName, kPackage},
    {goods::kEquipmentDebris, makeEquipmentDebris, debrisName<&DebrisData::getEquipInfoByDebrisId>, kDebris},
    {goods::kCoach, makeCoach, nullptr, tells<ConfigCoachItem, showNewCoach>(), coachCard},
    {goods::kPicture, makePlainPicture},
    {goods::kBadge, makeBadge, badgeName, tells<BadgeVo, showBadge>()},
    {goods::kKit, makeKit, nullptr, opens<ConfigClothItem>("ClothInfoLayer")},
    {goods::kChoice, makePackage<PackageChooseItem>, nullptr, kPackage},
    {goods::kSkinDebris, makeSkinDebris, nullptr, opens<Box<int>>("PlayerSkinLayer")},
    {goods::kClerk, makeClerk, nullptr, opens<ConfigClerkItem>("ClerkCardInfoLayer")},
    {goods::kHonourPlayer, makeHonourPlayer, playerName, kCard, honourPlayerCard},
    {goods::kFightSpirit, makeFightSpirit, nullptr, opens<FightSpiritVo>("FightSpiritInfoLayer")}};

const Kind* kindOf(int type) {
  const Kind* kind = std::ranges::find(kKinds, type, &Kind::type);
  return kind == std::end(kKinds) ? nullptr : kind;
}

// Has no state, so a single shared object can be the tap target of all widgets.
struct InfoTap : Object {
  void show(Node* widget) { showGoodsInfo(widget); }
};

// Writes the name below the icon. Long names get smaller, so that they don't cover their neighbours.
void addName(Node& icon, const std::string& name) {
  auto label = make<Label>(name, 22.0f);
  label->setAnchor(0.5f, 0.5f);
  // An icon 100 wide allows a name 112 wide.
  shrinkToWidth(*label, icon.width() * 1.12f);
  icon.add(label, icon.width() / 2, -14);
}

}  // namespace

Ref<TapItem> goodsIcon(const GoodsVo& goods, const GoodsIcon& icon) {
  const Kind* kind = kindOf(goods.getGoodsType());
  if (!kind) {
    warnUnknown("kind of goods", goods.getGoodsType());
    return {};
  }
  const std::vector<std::string> tag = Util::split(icon.over, "-");
  const bool known = tag.size() == 1 || tag.size() == 2;
  // "4-5" gives parent 4 and child 5, "4" gives 4 and 0; a tag with three or more parts counts as
  // unknown and gives 0 and 0.
  const Icon made = kind->icon({goods, icon.counts, known ? toInt(tag[0]) : 0, tag.size() == 2 ? toInt(tag[1]) : 0});
  const Ref<TapItem>& widget = made.widget;
  if (!widget) return {};
  widget->setName(made.name);
  if (!made.ownPriority) widget->setTouchPriority(icon.priority);
  // Set even without "tells", so that a caller can still pass the widget to showGoodsInfo().
  widget->setUserObject(made.shown);
  if (icon.tells && made.shown) showInfoWhenTapped(*widget);
  if (icon.named && !made.name.empty()) addName(*widget, made.name);
  return widget;
}

std::string goodsName(const GoodsVo& goods) {
  const Kind* kind = kindOf(goods.getGoodsType());
  return kind && kind->name ? kind->name(goods) : "";
}

Ref<TapItem> goodsCard(int id, int goodsType, bool tells) {
  const Kind* kind = kindOf(goodsType);
  // Kinds without a large card end here, before the null function would be called.
  if (!kind || !kind->card) return {};
  Ref<TapItem> card = kind->card(id);
  if (tells) showInfoWhenTapped(*card);
  return card;
}

void showGoodsInfo(const Node* widget) {
  const Ref<Object> shown(widget ? widget->userObject() : nullptr);
  for (const Kind& kind : kKinds) {
    const Info& info = kind.info;
    if (!info.isOf || !info.isOf(shown.get())) continue;
    if (info.screen)
      openScreen(info.screen, shown);
    else
      info.show(*shown);
    // Stops at the first match; otherwise a second row with the same Info would open the screen
    // again.
    return;
  }
}

// The record is read at the time of the tap, so the user object may also be set or replaced after
// this call.
void showInfoWhenTapped(TapItem& widget) { widget.onTap(single<InfoTap>(), &InfoTap::show); }
