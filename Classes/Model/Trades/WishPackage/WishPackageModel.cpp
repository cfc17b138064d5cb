/*
 * Rebuilds packageVo from the response, with one item for each entry, and sorts the items by
 * Money. The goods of an item are first read by position, then stored again under their wish id.
 */
#include "Model/Trades/WishPackage/WishPackageModel.h"

#include <algorithm>

namespace {

constexpr FieldOf<WishPackageItemVo> kWishPackage[] = {
    FIELDS(WishPackageItemVo, Count, TotleCount, Diamond, Gear, IdStr, Money, Pid, RechargeId, Slot)};

}  // namespace

void WishPackageModel::infoCb(const Json::Value& data) {
  if (!data.isObject()) return;
  packageVo = make<WishPackageVo>();
  packageVo->setRemainTime(integer(data, "remainTime"));
  for (const Json::Value& entry : list(data, "infoList")) {
    const auto gear = make<WishPackageItemVo>();
    read(*gear, entry, kWishPackage);
    const Json::Value& wishes = list(entry, "propList");
    Dictionary<GoodsExVo> offered;
    parseCommonAward(wishes, offered);
    int place = 0;
    // Both lists run in step, and place advances even if a position has no goods. With wish ids 7
    // and 9, the goods at 0 go under 7 and those at 1 under 9.
    for (const Json::Value& wish : wishes)
      if (GoodsExVo* goods = offered.at(place++)) gear->propList.set(integer(wish, "wishId"), Ref(goods));
    packageVo->infoList.push_back(gear);
  }
  // The sort is stable, so items with equal Money keep the order of the response.
  std::ranges::stable_sort(packageVo->infoList, {}, [](const auto& gear) { return gear->getMoney(); });
}
