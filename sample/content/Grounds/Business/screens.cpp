/*
 * Registers the business areas, the strips of cells, the cell and box pops, and the adventure,
 * opponent and mascot screens. prizes() makes the goods for both kinds of pop. Some entries also
 * name the account they are shown with.
 */
#include "Scenes/Grounds/Business/BusinessEventLayer.h"
#include "Scenes/Grounds/Business/BusinessGameLayer.h"
#include "Scenes/Grounds/Business/BusinessLayer.h"
#include "Scenes/Grounds/Business/BusinessPetInfoLayer.h"
#include "Scenes/Grounds/Business/BusinessPetLayer.h"
#include "Scenes/Grounds/Business/BusinessPop.h"
#include "Scenes/Grounds/Business/BusinessViewLayer.h"
#include "Scenes/Grounds/Business/NewBusinessGameLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

template <int area>
Ref<Layer> strip() {
  return make<NewBusinessGameLayer>(area);
}

// count must not exceed 6, the length of kItems. The amounts rise by five: prizes(4) gives 5, 10,
// 15 and 20.
GoodsList prizes(int count) {
  constexpr int kItems[] = {717, 706, 737, 714, 981, 734};
  GoodsList goods;
  for (int i = 0; i < count; ++i) goods.push_back(make<GoodsExVo>(3, kItems[i], 5 * i + 5));
  return goods;
}

// The type is the only difference between the plain cell, 2, and the office cell, 1.
template <int type>
void heldCell() {
  BusinessPop::show("落霞湾", prizes(2), type, {});
}

void shareBox() {
  BusinessAwardVo box;
  box.setId(11);
  box.setGridNum(20);
  box.setAwardStatus(1);
  int place = 0;
  // The static_cast below holds because prizes() makes every element a GoodsExVo; goods of another
  // class there would make it undefined behaviour. place++ gives the keys 0 to 3.
  for (const Ref<GoodsVo>& one : prizes(4))
    box.propDic.set(place++, Ref<GoodsExVo>(static_cast<GoodsExVo*>(one.get())));
  BusinessAwardPop::show(box);
}

// The first visit uses the same builder as the america entry, strip<1>, so what differs comes from
// the Newcomer account.
const Screen businessScreens[] = {{"business areas", +[] { return make<BusinessLayer>(); }},
                                  {"business america", &strip<1>},
                                  {"business europe", &strip<2>, sample::Account::Manager},
                                  {"business first visit", &strip<1>, sample::Account::Newcomer},
                                  {"business olympic", +[] { return make<BusinessGameLayer>(); }},
                                  {"business adventures", +[] { return make<BusinessEventLayer>(); }},
                                  {"business opponent", +[] { return make<BusinessViewLayer>(1, 17, Call<>()); }},
                                  {"business cell", &over<heldCell<2>>},
                                  {"business office cell", &over<heldCell<1>>},
                                  {"business box", &over<shareBox>},
                                  {"business mascot", +[] { return make<BusinessPetLayer>(); }},
                                  {"business mascots", +[] { return make<BusinessPetInfoLayer>(); }}};

}  // namespace
