/*
 * Supplies skin fragments to the common fragment list and composes skins from it. The base class
 * is set up by kSkinFragments and gets its data, icons and compose request from the overrides.
 * After a skin is composed the unlock pop opens; closing it posts "updateSkinDebriseList", on
 * which the list is requested again.
 */
#include "Scenes/Cards/PlayerSkin/SkinDebriesListLayer.h"

#include "Data/Names/Goods.h"
#include "Data/Players/PlayerSkin.h"
#include "Scenes/Cards/PlayerSkin/PlayerSkinUnlockPop.h"
#include "Scenes/Cards/PlayerSkin/SkinParts.h"
#include "Scenes/Common/Goods/GoodsItems.h"

namespace {

constexpr FragmentKind kSkinFragments{.family = CardDebrisListModel::kSkins,
                                      .list = &CardDebrisListModel::getSkinDebrisList,
                                      .dotBit = 4,
                                      .question = "onekeyCombineTip3",
                                      .nothingToCombine = "canNotCombineTip3"};

// compoundSkinCb counts on a skin without a row coming back with id 0.
PlayerSkinVo skinById(int id) {
  PlayerSkinVo skin;
  PlayerSkin::getInstance()->getPlayerSkinInfoById(id, skin);
  return skin;
}

}  // namespace

SkinDebriesListLayer::SkinDebriesListLayer() : FragmentList(kSkinFragments) {}

void SkinDebriesListLayer::onEnter() {
  FragmentList::onEnter();
  observe("updateSkinDebriseList", &SkinDebriesListLayer::requestList);
}

FragmentList::Items SkinDebriesListLayer::itemsOf(const CardDebrisListModel& model) const {
  Items items;
  // The skin's id is read from the stack, not from the dictionary's key. The name comes from the
  // skin table, while the counts are those in the model.
  for (auto [id, stack] : model.skinDebrisDic) {
    const auto item = make<ConfigDebrisItem>();
    item->debrisVo.setId(stack.getSkinId());
    item->debrisVo.setName(skinById(stack.getSkinId()).getName());
    item->debrisVo.setNeedNum(stack.getNeedNum());
    item->setDebrisNum(stack.getSkinNum());
    items.push_back(item);
  }
  return items;
}

// The icon carries its goods id as a Box<int>, the form that makeSingleSkin accepts.
Ref<TapItem> SkinDebriesListLayer::iconOf(const Ref<ConfigDebrisItem>& item) const {
  const auto goods = make<GoodsExVo>(goods::kSkinDebris, item->debrisVo.getId(), item->getDebrisNum());
  const auto icon = make<CardSkinDebrisItem>();
  icon->setConfigData(goods, false);
  icon->setUserObject(make<Box<int>>(goods->getGoodsId()));
  return icon;
}

// The player id is 0 because no particular player is involved here. requestedId_ changes only if
// the request was accepted, so it keeps matching the open one.
void SkinDebriesListLayer::combine(int skinId) {
  if (skin_.ask(this, &SkinDebriesListLayer::compoundSkinCb, &PlayerSkinModel::chooseCompoundCancelPlayerSkin,
                PlayerSkinModel::kCompose, skinId, 0))
    requestedId_ = skinId;
}

void SkinDebriesListLayer::compoundSkinCb(PlayerSkinModel& model) {
  const PlayerSkinVo skin = skinById(requestedId_);
  // An unknown skin can't be celebrated, so the list is just requested again. In the normal case
  // that waits until the pop is closed.
  if (skin.getId() == 0) return requestList();
  takeComposedSkin(model, PlayerInstanceVo(), skin);
  // The icon of a skin serves as the table id of its player, which selects the int overload of
  // show.
  PlayerSkinUnlockPop::show(skin.getIcon(), requestedId_);
}
