/*
 * Lays out a dictionary of goods as a panel of icons, three to a row, choosing for each item
 * between a card, a fragment and a plain goods icon.
 */
#include "Scenes/Home/Help/AwardGrid.h"

#include "Data/Names/Goods.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Goods/GoodsItems.h"

namespace {

constexpr int kAwardsAcross = 3;
constexpr float kAwardRowHeight = 120, kFirstAwardX = 75;

Ref<TapItem> cardsOfStars(const GoodsVo& goods) {
  const auto item = make<ConfigCardItem>();
  item->setCardNum(goods.getGoodsNum());
  item->playerVo.setLevel(1);
  item->playerVo.setStar(goods.getGoodsId());
  const auto head = make<CardSmallItem>();
  head->setConfigData(item, false);
  return head;
}

Ref<TapItem> fragmentsOfStars(const GoodsVo& goods) {
  const auto item = make<ConfigDebrisItem>();
  item->setDebrisNum(goods.getGoodsNum());
  item->debrisVo.setStar(goods.getGoodsId());
  const auto icon = make<DebrisItem>();
  icon->setConfigData(item, true);
  return icon;
}

Ref<TapItem> awardIcon(const GoodsVo& goods, const AwardGridStyle& style) {
  if (style.byStars && goods.getGoodsType() == goods::kPlayer) return cardsOfStars(goods);
  if (style.byStars && goods.getGoodsType() == goods::kPlayerDebris) return fragmentsOfStars(goods);
  return goodsIcon(goods, {.counts = style.showsCounts});
}

}  // namespace

Ref<Widget> awardGrid(const Dictionary<GoodsExVo>& goods, const AwardGridStyle& style) {
  // Rounds the number of rows up: 4 goods give (4 + 2) / 3 = 2 rows and a height of 240. An empty
  // dictionary gives height 0.
  const float height = (goods.count() + kAwardsAcross - 1) / kAwardsAcross * kAwardRowHeight;
  const auto grid = make<Panel>(kAwardGridWidth, height);
  // The key is the place, so keys must run from 0 without gaps, or icons can land below the panel.
  // With 4 goods, place 3 starts the second row at x 75 and y 240 - 60 - 120 = 60.
  for (auto [place, one] : goods)
    grid->addNode(awardIcon(one, style), kFirstAwardX + place % kAwardsAcross * style.step,
                  height - kAwardRowHeight / 2 - place / kAwardsAcross * kAwardRowHeight);
  return grid;
}
