/*
 * Opens the dressing room, its player and equipment tabs, the list of wearers and the fragment
 * sale. The tabs and the wearers are laid over the home ground, the dressing room is returned as
 * it is, and the sale is a pop-up that a helper puts on show.
 */
#include "Base/Texts.h"
#include "Scenes/Cards/Card/CardDebrisSalePop.h"
#include "Scenes/Cards/Card/CardLayer.h"
#include "Scenes/Cards/Card/CardTabs.h"
#include "Scenes/Cards/Card/WearerListLayer.h"
#include "Util/Team/UserData.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

Ref<CardLayer> dressingRoom() { return make<CardLayer>(); }

template <class Tabs, int tab>
Ref<Layer> dressingTab() {
  return overHomeGround(make<Tabs>(tab));
}

Ref<Layer> wearers() {
  long long worn = 0;
  // The last worn piece found wins; with none worn, the list is opened for id 0.
  for (auto [id, piece] : user().equipmentDic)
    if (piece.getPid() > 0) worn = id;
  return overHomeGround(make<WearerListLayer>(worn));
}

void openFragmentSale() {
  ConfigDebrisItem item;
  // The lookup fills the item's debrisVo in place; the number of fragments is set separately, to
  // 85.
  DebrisData::getInstance()->getDebrisInfoById(10030210, item.debrisVo);
  item.setDebrisNum(85);
  Pop::show<CardDebrisSalePop>(item, texts::reinforce("cardDebrisSaleTips1"), Call<int, int>());
}

const Screen dressingScreens[] = {{"dressing room", &dressingRoom},
                                  {"owned players", &dressingTab<CardPlayerLayer, CardTabs::kOwned>},
                                  {"player fragments", &dressingTab<CardPlayerLayer, CardTabs::kFragments>},
                                  {"owned equipment", &dressingTab<CardEquipLayer, CardTabs::kOwned>},
                                  {"equipment fragments", &dressingTab<CardEquipLayer, CardTabs::kFragments>},
                                  {"who wears it", &wearers},
                                  {"fragment sale", &over<&openFragmentSale>}};

}  // namespace
