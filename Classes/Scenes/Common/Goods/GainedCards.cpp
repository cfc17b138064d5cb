/*
 * Builds the large cards of newly gained goods: equipment comes from goodsCard(), anything else is
 * treated as a player.
 */
#include "Scenes/Common/Goods/GainedCards.h"

#include "Data/Names/Goods.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/NewCard.h"
#include "Scenes/Common/Goods/GoodsInfo.h"
#include "Util/Team/UserData.h"

namespace gained {

Ref<TapItem> card(int goodsType, int goodsId, bool touchable) {
  if (goodsType == goods::kEquipment) return goodsCard(goodsId, goodsType, touchable);
  const Ref<ConfigCardItem> item = newCard(goodsId);
  if (goodsType == goods::kHonourPlayer) takeNewHonourAttributes(item->playerVo);
  // Comes after the honour attributes, since both calls work on the same playerVo.
  user().calcPlayerZhanliNoFetter(item->playerVo, true);
  const auto widget = make<CardItem>();
  widget->setConfigData(item);
  // showInfoWhenTapped() opens whatever record is stored here, so a touchable card needs it.
  widget->setUserObject(item);
  if (touchable) showInfoWhenTapped(*widget);
  return widget;
}

Ref<TapItem> card(const PlayerInstanceVo& player) {
  const auto widget = make<CardItem>();
  widget->setConfigData(make<ConfigCardItem>(player));
  return widget;
}

}  // namespace gained
