/*
 * Turns a prize into a picture on a gift of the lucky tree. lookOfFruit() picks a function by the
 * kind of goods, and each one looks up the game's data and returns a FruitLook: the pictures, a
 * mark and the record for a tap. addLuckyTreeIcon() then draws that look in the same way for every
 * kind and writes the number on top. A kind that isn't handled gives an empty look, so only its
 * number can be read.
 */
#include "Scenes/Draws/LuckyTree/LuckyTreeIcon.h"

#include <algorithm>

#include "Control/GmControl.h"
#include "Data/Items/DebrisData.h"
#include "Data/Items/Equipment.h"
#include "Data/Items/Property.h"
#include "Data/Names/Goods.h"
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace {

struct FruitLook {
  std::string picture{}, over{}, mark{};
  Ref<Object> shown{};  // record that a tap shows
};

const AuditUtil& fruitArt() { return *AuditUtil::getInstance(); }
std::string numbered(int picture, const std::string& otherwise = "") {
  return GmControl::getImageNameOrDefault(formatted("%d.png", picture), otherwise);
}
std::string pictureOf(const EquipmentInstanceVo& piece) {
  return fruitArt().getSmallEquip(piece.getCategory(), piece.getImage());
}

FruitLook equipmentFruit(const GoodsExVo& goods) {
  const auto item = make<ConfigEquipItem>();
  Equipment::getInstance()->getEquipInfoById(goods.getGoodsId(), item->equipVo);
  // A prize that comes with level 0 is shown as level 1, the lowest that is used here.
  item->equipVo.setLevel(std::max(static_cast<int>(goods.getLevel()), 1));
  return {.picture = pictureOf(item->equipVo), .shown = item};
}

FruitLook itemFruit(const GoodsExVo& goods) {
  constexpr int kActivities = 2;  // category of sources that is already open; the item's sources don't open it again
  const auto item = make<PropertyVo>();
  Property::getInstance()->getPropertyByType(goods.getGoodsId(), *item);
  item->setPropId(goods.getGoodsId());
  item->setPropType(goods::kItem);
  item->setPropNum(goods.getGoodsNum());
  item->setParentTag(kActivities);
  // Without a name or with another click status there is nothing to describe. The record is then
  // null, and LuckyTreePages doesn't make the picture react to taps.
  const bool tells = item->getClickStatus() == 1 && !item->getName().empty();
  return {.picture = formatted("%d.png", goods.getGoodsId()), .shown = tells ? item : Ref<PropertyVo>()};
}

FruitLook debrisFruit(const GoodsExVo& goods) {
  const auto item = make<ConfigDebrisItem>();
  // Both kinds of debris get the same mask over the picture; only the source of the picture below
  // differs.
  FruitLook look{.over = "headmask.png", .shown = item};
  if (goods.getGoodsType() == goods::kPlayerDebris) {
    DebrisData::getInstance()->getDebrisInfoById(goods.getGoodsId(), item->debrisVo);
    look.picture = fruitArt().getSmallCard(item->debrisVo.getDebrisId());
  } else {
    DebrisData::getInstance()->getEquipInfoByDebrisId(goods.getGoodsId(), item->debrisVo);
    EquipmentInstanceVo piece;
    // The icon number without its last digit is the id of the whole piece, whose picture is used:
    // 12345 / 10 gives 1234.
    Equipment::getInstance()->getEquipInfoById(item->debrisVo.getIcon() / 10, piece);
    look.picture = pictureOf(piece);
  }
  return look;
}

FruitLook packageFruit(const GoodsExVo& goods) {
  // The record for the tap is a copy, so it doesn't depend on how long the caller keeps the goods.
  const auto package = make<GoodsExVo>(goods);
  const bool isChoice = goods.getGoodsType() == goods::kChoice;
  const std::string over =
      isChoice ? GmControl::getImageNameOrDefault(fruitArt().getCardPackageIcon2(goods.getIcon2()), "700.png")
               : numbered(goods.getIcon2());
  return {.picture = numbered(goods.getIcon1()),
          .over = over,
          .mark = isChoice ? "" : goods.getIcon3(),
          .shown = isChoice || !goods.getName().empty() ? package : Ref<GoodsExVo>()};
}

FruitLook kitFruit(const GoodsExVo& goods) {
  const auto item = make<ConfigClothItem>();
  // The kit is looked up for the player's own club, so the same id may look different to another
  // club.
  TeamClothData::getInstance()->getTeamClothInfo(goods.getGoodsId(), user().teamInfo.getClub(), item->clothVo);
  const std::string& icon = item->clothVo.getDebrisIcon();
  const bool known = !GmControl::getImageNameOrDefault(icon + ".png", "").empty();
  return {.picture = known ? fruitArt().getClothDebrisIcon(icon) : "700.png", .shown = item};
}

FruitLook lookOfFruit(const GoodsExVo& goods) {
  switch (goods.getGoodsType()) {
    case goods::kEquipment:
      return equipmentFruit(goods);
    case goods::kItem:
      return itemFruit(goods);
    case goods::kPlayerDebris:
    case goods::kEquipmentDebris:
      return debrisFruit(goods);
    case goods::kCardPackage:
    case goods::kChoice:
      return packageFruit(goods);
    case goods::kKit:
      return kitFruit(goods);
    // Goods of other kinds have no picture and no record, but the caller still gets an icon back
    // and needs no test for null.
    default:
      return {};
  }
}

}  // namespace

ImageView* addLuckyTreeIcon(Widget& gift, const GoodsExVo& goods) {
  constexpr Vec kPlace{0, -8};
  constexpr float kWidth = 72, kFromEdge = 15;
  const FruitLook look = lookOfFruit(goods);
  auto* icon = gift.add(make<ImageView>(look.picture), kPlace);
  // Pictures come in different sizes; all are brought to the same width, and the one on top to the
  // same place, so that the two cover each other.
  scaleToWidth(*icon, kWidth);
  icon->setUserObject(look.shown);
  if (!look.over.empty()) scaleToWidth(*gift.add(make<ImageView>(look.over), kPlace), kWidth);
  const Vec corner{gift.width() / 2 - kFromEdge, gift.height() / 2};
  const auto write = [&](const std::string& text) {
    return addText<TextView>(gift, text, {corner.x, 0}, {.size = 14, .anchor = 1});
  };
  if (!look.mark.empty()) {
    auto* mark = write(look.mark);
    // The mark sits one text height above the lower edge: on a gift 100 high, a mark of 16 gets y
    // = 16 - 50 = -34.
    mark->setY(mark->height() - corner.y);
  }
  auto* count = write(formatted("x%d", goods.getGoodsNum()));
  // The number sits below the upper edge by its own height and the margin: on the same gift, a
  // text of 16 gets y = 50 - 16 - 15 = 19.
  count->setY(corner.y - count->height() - kFromEdge);
  return icon;
}
