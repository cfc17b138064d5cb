/*
 * Builds the card-picking lists, and one layer of loose slots and costs, with data taken from the
 * current user or made up on the spot. Most lists go through listWith, which creates the list,
 * configures it and lays it over the home background. Lists that take their data in the
 * constructor call overHomeGround directly. The table at the end binds each factory to a name, so
 * the factories take no arguments.
 */
#include "Scenes/Cards/Reinforce/EvolveMaterialListLayer.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Equipment/Equip/EquipListLayer.h"
#include "Scenes/Equipment/Gear/PlayerEquipListLayer.h"
#include "Scenes/Equipment/Wardrobe/WardrobeEquipListLayer.h"
#include "Util/Team/UserData.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// Returns the first player in the user's dictionary whose position is 0, or a blank one when
// nobody matches. The blank is static because the function returns a reference, which must stay
// valid after the call.
const PlayerInstanceVo& sparePlayer() {
  static const PlayerInstanceVo nobody;
  for (auto [id, player] : user().playerDic)
    if (player.getPosition() == 0) return player;
  return nobody;
}

// The callback runs on the finished list before the background is added. List cannot be deduced
// and is named by the caller, while Set is deduced from the lambda.
template <class List, class Set>
Ref<Layer> listWith(Set set) {
  auto list = make<List>();
  set(*list);
  return overHomeGround(list);
}

Ref<Layer> toDevelop() {
  return listWith<ReinforceListLayer>([](auto& list) { list.setDevelopCradList(sparePlayer().getId()); });
}
Ref<Layer> materials() {
  return listWith<ReinforceListLayer>([](auto& list) { list.setSmallCradList(sparePlayer().getId(), {}, 5000); });
}
Ref<Layer> toDecompose() {
  return listWith<ReinforceListLayer>([](auto& list) { list.setDecomposeCradList({}, 0); });
}
Ref<Layer> toTrain() {
  return listWith<ReinforceListLayer>([](auto& list) { list.setTrainCradList({}); });
}
Ref<Layer> copies() {
  // A copy, not a reference: the id is replaced on the next line, and the user's own player must
  // keep the real one.
  PlayerInstanceVo twin = sparePlayer();
  twin.setId(-1);
  return overHomeGround(make<EvolveMaterialListLayer>(twin, PickList::Ids{}, Call<const PickList::Ids&>()));
}
Ref<Layer> pieces() {
  return listWith<EquipListLayer>([](auto& list) { list.setEquipId(EquipListLayer::kRemould, 0); });
}
Ref<Layer> toWear() { return overHomeGround(make<PlayerEquipListLayer>(PlayerEquipListLayer::Wish{.slot = 1})); }
Ref<Layer> forSet() { return overHomeGround(make<WardrobeEquipListLayer>(0, &clubGear, 2, Call<long long>())); }

Ref<Layer> slots() {
  auto layer = make<Layer>();
  // The slots and the cost strip are placed relative to the centre, so the two cards stay 150 to
  // either side of it whatever the layer's size.
  const Vec middle = layer->size().middle();
  layer->add(make<CardSlot<CardItem>>(), middle + Vec{-150, 120});
  layer->add(make<CardSlot<EquipBigItem>>(), middle + Vec{150, 120});
  auto* costs = layer->add(make<CostStrip>(CostLook{.count = {0, -82}, .name = {0, -55}}), middle + Vec{0, -140});
  // The string holds two entries split by #, for 981 and 982. The count that follows is given for
  // 981 alone and comes after the costs it belongs to.
  costs->setCosts(costsOf("981-3#982-2"));
  costs->setCount(981, 12);
  return overHomeGround(layer);
}

const Screen picks[] = {{"pick a player", &toDevelop},
                        {"pick materials", &materials},
                        {"pick to decompose", &toDecompose},
                        {"pick to train", &toTrain},
                        {"pick copies", &copies},
                        {"pick equipment", &pieces},
                        {"pick equipment to wear", &toWear},
                        {"pick equipment for a set", &forSet},
                        {"card slots and costs", &slots}};

}  // namespace
