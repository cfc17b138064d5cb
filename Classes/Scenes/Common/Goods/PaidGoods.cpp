#include "Scenes/Common/Goods/PaidGoods.h"

#include <algorithm>

#include "Data/Names/Goods.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Util/Team/UserData.h"

void gainPaidGoods(const GoodsList& paid) {
  constexpr int kPolled[] = {item::kDiamond, item::kCoin, item::kStamina, item::kEnergy};
  GoodsList rest;
  for (const Ref<GoodsVo>& one : paid)
    if (one->getGoodsType() != goods::kItem || std::ranges::count(kPolled, one->getGoodsId()) == 0) rest.push_back(one);
  gainGoods(rest);
  user().distrust();  // loads the club again, since it may already have contained these goods
}
