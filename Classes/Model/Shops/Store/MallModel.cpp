/*
 * Reads the answers about the shops: which exist, what they sell, what a purchase left and what a
 * reset costs. Goods are filed by the id of their entry, and their remaining seconds become a
 * finish time on the server's clock. What the club has left after a purchase stays in the model,
 * whereas the diamonds after a reset go directly to the team's balances.
 */
#include "Model/Shops/Store/MallModel.h"

#include <algorithm>
#include <climits>

#include "Data/Names/Goods.h"
#include "Model/Readers/Balances.h"
#include "Model/Readers/Totals.h"
#include "Util/Clock/SchedulerUtil.h"

namespace {

constexpr FieldOf<MallGoodsVo> kMallEntry[] = {
    FIELDS(MallGoodsVo, Id, MallType, Type, GoodsId, Name, CardName, Desc, Icon, Icon2, Icon3, Price, ActivityType,
           HotStatus, NeedNum, DebrisNum, BuyCount, BuyType, NextVipNum, VipLevel, ResetDiamond, RemainingTime,
           TimeStatus, TimeRemainingTime),
    {"goodsNum", &MallGoodsVo::mNum},
    {"disCountPrice", &MallGoodsVo::mDiscountPrice},
    {"toBuyCount", &MallGoodsVo::mBoughtCount}};

// Returns the seconds until the sale or the discount ends, whichever is first. Returns 0 if neither has a time limit.
int secondsLeft(const MallGoodsVo& goods) {
  const int sale = goods.getTimeStatus() == 1 ? goods.getTimeRemainingTime() : 0;
  // The remaining time counts only for a timed discount with a price; other goods may carry a time
  // that limits nothing.
  const bool isDiscounted = goods.getActivityType() == MallGoodsVo::kTimedDiscount && goods.getDiscountPrice() > 0;
  // The time is a long long, so it is capped at INT_MAX before the cast.
  const int discount = isDiscounted ? static_cast<int>(std::min<long long>(goods.getRemainingTime(), INT_MAX)) : 0;
  // With 300 seconds of sale and 120 of discount the result is 120. If only one is limited, the
  // other is 0 and must not win, so the larger is taken: 0 and 120 also give 120.
  return sale > 0 && discount > 0 ? std::min(sale, discount) : std::max(sale, discount);
}

void readPackage(Dictionary<GoodsExVo>& contents, const Json::Value& entries) {
  static constexpr FieldOf<GoodsExVo> kContent[] = {{"type", &GoodsExVo::mGoodsType},
                                                    {"id", &GoodsExVo::mGoodsId},
                                                    {"num", &GoodsExVo::mGoodsNum},
                                                    FIELDS(GoodsExVo, Icon1, Icon2, Icon3)};
  for (const Json::Value& entry : entries) {
    auto goods = make<GoodsExVo>();
    read(*goods, entry, kContent);
    // Contents without a type or id are skipped. Since the key is the count and not the index of
    // the entry, they leave no gap: if the second of three is skipped, the keys are 0 and 1.
    if (goods->getGoodsType() != 0 && goods->getGoodsId() != 0) contents.set(contents.count(), goods);
  }
}

}  // namespace

void MallModel::onMallListCb(const Json::Value& data) {
  static constexpr FieldOf<MallStatusVo> kShop[] = {FIELDS(MallStatusVo, MallType, Status)};
  readList(mallStatusDic, list(data, "list"), kShop, &MallStatusVo::mMallType);
}

void MallModel::onNewMallGoodsListCb(const Json::Value& data) {
  setRemainingTime(integer(data, "remainingTime"));
  // A missing "propNum" leaves this empty, which differs from a balance of 0.
  score = totalIn(data, "propNum");
  const long long now = SchedulerUtil::getInstance()->serverTime;
  for (const Json::Value& entry : list(data, "propList")) {
    auto goods = make<MallGoodsVo>();
    read(*goods, entry, kMallEntry);
    // Goods without a time limit get no finish time here.
    if (const int left = secondsLeft(*goods); left > 0) goods->setFinishTime(now + left);
    if (goods->getType() == goods::kPackage || goods->getType() == goods::kChoice)
      readPackage(goods->packageList, list(entry, "packageList"));
    mallGoodsDic.set(goods->getId(), goods);
  }
}

void MallModel::onSomethingBought(const Json::Value& data) {
  // Both totals are assigned even when missing, so an old amount can't pass for the one after this
  // purchase.
  diamonds = totalIn(data, "diamond");
  score = totalIn(data, "score");
  const int id = integer(data, "id");
  MallGoodsVo& bought = mallGoodsDic.need(id);
  bought.setId(id);
  bought.setBoughtCount(integer(data, "toBuyCount"));
}

void MallModel::onResetGoodsCb(const Json::Value& data) {
  // A price of 0 stays 0, as only a missing one becomes -1.
  setResetDiamond(totalIn(data, "resetDiamond").value_or(-1));
  storeBalances(data, {{"remainDiamon", &TeamInfoVo::mDiamond}});
}
