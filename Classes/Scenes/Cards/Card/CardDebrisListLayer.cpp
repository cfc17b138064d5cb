/*
 * Fits the common fragment list to the fragments of players: which data to load, how to sort them
 * and what follows a combination. combine() sends the request and remembers the id, and
 * onCombined() uses it to book the new card and show it.
 */
#include "Scenes/Cards/Card/CardDebrisListLayer.h"

#include <algorithm>

#include "Data/Names/Goods.h"
#include "Scenes/Common/Goods/GainedCards.h"
#include "Scenes/Common/Goods/GoodsItems.h"
#include "Scenes/Shops/Recruit/RecruitShow.h"
#include "Util/Team/PropertyUtil.h"

namespace {

constexpr FragmentKind kPlayerFragments{
    .family = CardDebrisListModel::kPlayers,
    .list = &CardDebrisListModel::getCardDebrisList,
    .dotBit = 1,
    .question = "onekeyCombineTip1",
    .nothingToCombine = "canNotCombineTip1",
    .introduction = 1,
    .sale = {&CardDebrisListModel::cardDebrisSale, "cardDebrisSaleTips1", "cardDebrisSaleTips5"}};

// Complete ones come first, then more stars, a higher need and a larger stock: a complete fragment
// with 4 stars, need 30 and stock 35 scores 14,030,350. The ranks stay apart while stars are below
// 10, needs below 1000 and stocks below 100.
long long fragmentScore(const Ref<ConfigDebrisItem>& item) {
  return FragmentList::isComplete(*item) * 10'000'000LL + item->debrisVo.getStar() * 1'000'000LL +
         item->debrisVo.getNeedNum() * 1000LL + item->getDebrisNum() * 10LL;
}

}  // namespace

CardDebrisListLayer::CardDebrisListLayer() : FragmentList(kPlayerFragments) {}

FragmentList::Items CardDebrisListLayer::playerFragments(const CardDebrisListModel& model) {
  Items items = itemsFrom(model, &DebrisData::getDebrisInfoById);
  // Stable, so equal scores keep the order of the model's list.
  std::ranges::stable_sort(items, std::ranges::greater(), fragmentScore);
  return items;
}

Ref<TapItem> CardDebrisListLayer::iconOf(const Ref<ConfigDebrisItem>& item) const {
  const auto icon = make<DebrisItem>();
  icon->setConfigData(item, false);
  icon->setUserObject(item);
  return icon;
}

void CardDebrisListLayer::combine(int id) {
  combineId_ = id;
  request_.send(this, &CardDebrisListLayer::onCombined, &CardDebrisListModel::getCardDebrisHecheng, id);
}

void CardDebrisListLayer::onCombined(CardDebrisListModel& model) {
  // If the change is not taken, no card is booked or shown.
  if (!takeChange(model)) return;
  DebrisVo fragment;
  DebrisData::getInstance()->getDebrisInfoById(combineId_, fragment);
  PropertyUtil::updateProperty(fragment.getType(), fragment.getDebrisId(), 1);
  RecruitShow::show(parent(), {gained::card(goods::kPlayer, fragment.getDebrisId())});
}

// Passes 0 in place of a single card's id.
void CardDebrisListLayer::combinedAll() { PropertyUtil::updateProperty(goods::kPlayer, 0, 1); }
