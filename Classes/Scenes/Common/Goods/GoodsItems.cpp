/*
 * Draws the small pictures of items, shards, badges, kits, cards and packages. Each
 * setConfigData() first calls hold() and stops if that fails, then puts the layers on the board,
 * adds the number if wanted and ends with setFilled(). Where a picture may be missing, pictureOr()
 * supplies another one. Parts that are needed again later, for greying, are found by the tag they
 * were put with.
 */
#include "Scenes/Common/Goods/GoodsItems.h"

#include "Base/Texts.h"
#include "Control/GmControl.h"
#include "Data/Items/Equipment.h"
#include "Data/Names/Items.h"
#include "Data/Players/PlayerSkin.h"
#include "Util/Phone/AuditUtil.h"

namespace {

// Tag of the main picture, by which setGrayEnabled() finds it again.
constexpr int kPicture = 100;
const std::string kUnknown = "700.png";

const AuditUtil& art() { return *AuditUtil::getInstance(); }
std::string pictureOr(const std::string& name, const std::string& otherwise) {
  return GmControl::getImageNameOrDefault(name, otherwise);
}

}  // namespace

void PropertySmallItem::setConfigData(const Ref<ConfigPropertySmallItem>& item) {
  // Without a property record the widget stays unfilled.
  if (!hold(item) || !item->propertyVo) return;
  constexpr int kTwoDays = 983;
  const PropertyVo& goods = *item->propertyVo;
  const int icon = goods.getIcon();
  std::string picture = pictureOr(formatted("%d.png", icon), kUnknown);
  // The audit picture replaces only an energy picture that was found; the one for unknown items
  // stays.
  if (picture != kUnknown && icon == item::kEnergy && isUnderReview()) picture = "audit_710.png";
  Sprite* shown = put(picture, kPicture);
  // With both numbers at 0 nothing is written, which is how makeItem() hides them.
  if (goods.getBigNum() > 0 || goods.getPropNum() > 0) {
    const std::string count = icon == kTwoDays         ? texts::activity("twoday", goods.getPropNum())
                              : goods.getPropNum() < 1 ? formatted("x%lld", goods.getBigNum())
                                                       : formatted("x%d", goods.getPropNum());
    addCount(*shown, count, icon >= 1501 && icon <= 1551 ? 7 : 0);
  }
  setFilled();
}

void DebrisItem::setConfigData(const Ref<ConfigDebrisItem>& item, bool showNum) {
  if (!hold(item)) return;
  const DebrisVo& shard = item->debrisVo;
  // Shards without a star get no light behind the head.
  if (shard.getStar() > 0) put(formatted("headlight%d.png", shard.getStar()));
  Sprite* head = putHead(art().getSmallCard(shard.getDebrisId()));
  if (showNum) addCorner(*head, "x%d", item->getDebrisNum());
  put("headmask.png");
  setFilled();
}

void EquipDebrisItem::setConfigData(const Ref<ConfigDebrisItem>& item, bool showNum) {
  if (!hold(item)) return;
  const DebrisVo& shard = item->debrisVo;
  EquipmentInstanceVo piece;
  // The whole-number division drops the icon's last digit to get the equipment's id: 12345 gives
  // 1234.
  Equipment::getInstance()->getEquipInfoById(shard.getIcon() / 10, piece);
  if (shard.getStar() > 0) put(formatted("headlight%d.png", shard.getStar()));
  Sprite* head = putHead(art().getSmallEquip(piece.getCategory(), piece.getImage()));
  if (showNum) addCorner(*head, "x%d", item->getDebrisNum());
  put("headmask.png");
  setFilled();
}

void BadgeSmallItem::setConfigData(const Ref<ConfigBadgeItem>& item, bool showNum) {
  if (!hold(item)) return;
  // A badge without its own picture looks like badge 1.
  Sprite* head = putHead(pictureOr(formatted("ho_badge%d.png", item->badgeVo.getId()), "ho_badge1.png"));
  if (showNum) addCorner(*head, "x%d", item->getNum());
  setFilled();
}

void ClothSmallItem::setConfigData(const Ref<ConfigClothItem>& item) {
  if (!hold(item)) return;
  const std::string& icon = item->clothVo.getDebrisIcon();
  // This name only serves to test whether the kit's picture exists; the one shown comes from
  // getClothDebrisIcon().
  const bool known = pictureOr(icon + ".png", "") != "";
  put(known ? art().getClothDebrisIcon(icon) : kUnknown, kPicture)->setScale(0.7f);
  if (item->getClothNum() > 0) addCount(*board(), formatted("x%d", item->getClothNum()));
  setFilled();
}

void ClothSmallItem::setGrayEnabled(bool grey) {
  // Before setConfigData() there is no such part, and nothing happens.
  if (Sprite* kit = part(kPicture)) kit->setGrey(grey);
}

namespace {

// Tags of the board's two parts, which setGrayEnabled() looks up.
enum SpiritPart { kLight = 1, kWheel = 2 };
// Centre of the wheel for each slot from 1 to 6, from the centre of the board.
constexpr Vec kSlots[] = {{}, {0, -3}, {10, -13}, {10, 15}, {0, 3}, {-10, 13}, {-10, -13}};

}  // namespace

void FightSpiritItem::setConfigData(const Ref<CongigFightSpiritItem>& item) {
  if (!hold(item)) return;
  const FightSpiritVo& card = item->fightSpiritVo;
  const int slot = card.getPosition();
  // Quality counts from one lower than the file names: quality 0 uses headlight1.png.
  put(pictureOr(formatted("headlight%d.png", card.getQuality() + 1), "headlight1.png"), kLight);
  // The wheel is a node of its own, so that its three pictures are scaled, turned and moved
  // together.
  Node* wheel = board()->add(make<Node>(), Vec{}, 0, kWheel);
  const std::string sector = formatted("fs_%d_%d.png", card.getType(), slot);
  wheel->add(make<Sprite>(isUnderReview() ? kUnknown : pictureOr(sector, kUnknown)), Vec{}, 0, kPicture);
  wheel->add(make<Sprite>(formatted("fs_t_%d.png", card.getQuality())), Vec{0, -7}, 1);
  wheel->add(make<Sprite>(formatted("fs_d_%d.png", card.getQuality())), Vec{}, 2);
  wheel->setScale(0.2f);
  // Each slot turns the wheel 60 degrees less than the one before: slot 1 gives 360, slot 2 gives
  // 300 and slot 6 gives 60.
  wheel->setRotation(static_cast<float>(360 + 60 * (1 - slot)));
  // Entry 0 of kSlots is only a filler that lets the slot be the index. The check prevents reading
  // outside the array; with any other slot the wheel stays where it was added.
  if (slot >= 1 && slot <= 6) wheel->setPosition(size().middle() + kSlots[slot]);
  if (card.getPropNum() > 0) addCount(*board(), formatted("x%d", card.getPropNum()));
  setFilled();
}

void FightSpiritItem::setGrayEnabled(bool grey) {
  if (Sprite* light = part(kLight)) light->setGrey(grey);
  // The wheel is missing until setConfigData() has run.
  if (Node* wheel = board()->child(kWheel))
    for (const Ref<Node>& picture : wheel->children()) picture->setGrey(grey);
}

void CardSkinDebrisItem::setConfigData(const Ref<GoodsExVo>& goods, bool showNum) {
  if (!hold(goods)) return;
  PlayerSkinVo skin;
  PlayerSkin::getInstance()->getPlayerSkinInfoById(goods->getGoodsId(), skin);
  // An unknown skin leaves the board empty and the widget unfilled.
  if (skin.getId() < 1) return;
  put(pictureOr(formatted("head_bkg_skin%d.png", skin.getType()), "head_bkg_skin1.png"));
  putHead(art().getSmallCard(skin.getIcon()));
  put(pictureOr(formatted("debris_bkg_skin%d.png", skin.getType()), "debris_bkg_skin1.png"));
  if (showNum) addCorner(*board(), "x%d", goods->getGoodsNum());
  setFilled();
}

void PackageItem::setConfigData(const Ref<GoodsExVo>& goods, bool showNum) {
  if (!hold(goods)) return;
  put(pictureOr(formatted("%d.png", goods->getIcon1()), "headbkg.png"));
  put(pictureOr(art().getCardPackageIcon2(goods->getIcon2()), kUnknown));
  if (hasMark_) {
    auto mark = make<Label>(goods->getIcon3(), 18.0f);
    // Includes half the mark's width, so a longer text moves its place to the left: on a board 100
    // wide, marks 30 and 50 wide get x = 80 and 70.
    const Vec place{width() - mark->width() / 2 - 5, mark->height() / 2 + 2};
    putAt(mark, place);
  }
  if (showNum) addCorner(*board(), "x%d", goods->getGoodsNum());
  setFilled();
}
