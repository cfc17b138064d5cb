/*
 * Makes the large card for something gained, either from its type and id or from a player's
 * record. Equipment is left to PropertyUtil. For other types the player's record is read, set to
 * level 1, given honour attributes if the type asks for them, rated, and put into a CardItem. The
 * order matters, since each step works on the record that the previous one left.
 */
#include "Scenes/Common/Cards/GainedCards.h"

#include "Data/Names/Goods.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

namespace gained {
namespace {

using Card = PlayerInstanceVo;

// An honour player has no attributes of his own, only what he adds.
void setHonourAttributes(Card& card) {
  // The calculation runs on a copy, so the card keeps its own type, star and gradation and takes
  // over just the eight additions.
  Card grown = card;
  grown.setHonourPlayerType(card.getPlayerType());
  grown.setPlayerType(-1);
  grown.setStar(1);
  grown.setGradation(1);
  PlayerUtil::getInstance()->calcHonourPlayerPro(grown);
  for (int Card::*own : {&Card::mSheMen, &Card::mDaiQiu, &Card::mChuanQiu, &Card::mJieWei, &Card::mQiangDuan,
                         &Card::mDingRen, &Card::mPuJiu, &Card::m1VS1})
    card.*own = 0;
  for (auto added : {&Card::mAddShemen, &Card::mAddGuoren, &Card::mAddChuanqiu, &Card::mAddJiewei, &Card::mAddDingren,
                     &Card::mAddQiangduan, &Card::mAddPujiu, &Card::mAdd1VS1})
    card.*added = grown.*added;
}

}  // namespace

Ref<TapItem> card(int goodsType, int goodsId, bool touchable) {
  PropertyUtil* goods = PropertyUtil::getInstance();
  if (goodsType == goods::kEquipment) return goods->CreateBigProperty(goodsId, goodsType, touchable);
  const auto item = make<ConfigCardItem>();
  PlayerData::getInstance()->getPlayerInfoById(goodsId, item->playerVo);
  // Set before the honour step, whose copy takes over this level.
  item->playerVo.setLevel(1);
  if (goodsType == goods::kHonourPlayer) setHonourAttributes(item->playerVo);
  user().calcPlayerZhanliNoFetter(item->playerVo, true);
  const auto widget = make<CardItem>();
  widget->setConfigData(item);
  widget->setUserObject(item);
  if (touchable) widget->onTap(goods, &PropertyUtil::showInfo);
  return widget;
}

// Shows a copy of the record without rating it again, and attaches no tap.
Ref<TapItem> card(const PlayerInstanceVo& player) {
  const auto widget = make<CardItem>();
  widget->setConfigData(make<ConfigCardItem>(player));
  return widget;
}

}  // namespace gained
