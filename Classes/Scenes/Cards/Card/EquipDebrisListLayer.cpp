/*
 * Supplies what is special about equipment fragments, while FragmentList runs the page. Combining
 * one kind adds the new piece locally and shows it; combining everything loads the whole equipment
 * list again.
 */
#include "Scenes/Cards/Card/EquipDebrisListLayer.h"

#include "Data/Names/Goods.h"
#include "Scenes/Cards/Card/CardEquipListLayer.h"
#include "Scenes/Common/Goods/GainedCards.h"
#include "Scenes/Common/Goods/GoodsItems.h"
#include "Scenes/Shops/Recruit/RecruitShow.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

namespace {

// FragmentList keeps a reference to this, so it has to outlive every page. The dotBit of 2 is the
// one that CardLayer shows on the button of CardEquipLayer.
constexpr FragmentKind kEquipmentFragments{
    .family = CardDebrisListModel::kEquipment,
    .list = &CardDebrisListModel::getEquipDebrisList,
    .dotBit = 2,
    .question = "onekeyCombineTip2",
    .nothingToCombine = "canNotCombineTip2",
    .listSetsDot = false,
    .introduction = 3,
    .sale = {&CardDebrisListModel::equipDebrisSale, "equipDebrisSaleTips1", "equipDebrisSaleTips2"}};

}  // namespace

EquipDebrisListLayer::EquipDebrisListLayer() : FragmentList(kEquipmentFragments) {}

FragmentList::Items EquipDebrisListLayer::itemsOf(const CardDebrisListModel& model) const {
  return itemsFrom(model, &DebrisData::getEquipInfoByDebrisId);
}

Ref<TapItem> EquipDebrisListLayer::iconOf(const Ref<ConfigDebrisItem>& item) const {
  const auto icon = make<EquipDebrisItem>();
  icon->setConfigData(item, false);
  // FragmentList shows the description from this user object when the icon is tapped.
  icon->setUserObject(item);
  return icon;
}

void EquipDebrisListLayer::combine(int id) {
  request_.send(this, &EquipDebrisListLayer::onCombined, &CardDebrisListModel::getEquipDebrisHecheng, id);
}

void EquipDebrisListLayer::onCombined(CardDebrisListModel& model) {
  // On failure the message has been shown and nothing may be added.
  if (!takeChange(model)) return;
  PropertyUtil::updateProperty(goods::kEquipment, model.getComposeEquipId(), 1);
  RecruitShow::show(parent(), {gained::card(goods::kEquipment, model.getComposeEquipId())});
}

void EquipDebrisListLayer::combinedAll() {
  user().setEquiptSyncFlag(1);  // cleared once the list is loaded; if that fails, the equipment screen loads it
  // Uses a request of its own, so request_ stays free for more combining while the equipment
  // loads.
  equipment_.send(this, &EquipDebrisListLayer::onEquipment, &EquipmentModel::getEquipmentList);
}

void EquipDebrisListLayer::onEquipment(EquipmentModel& model) { takeEquipmentList(model); }
