/*
 * Turns the responses of two recharge offers into rewards: one has tiers by amount, the other a
 * flat set of numbered goods.
 */
#include "Model/Offers/Recharge/ActivityShouchongModel.h"

#include "engine/base/text.h"

void ActivityShouchongModel::onGetNewShouchongInfo(const Json::Value& data) {
  static constexpr FieldOf<ActivityLevelBagInfoVo> kTier[] = {{"id", &ActivityLevelBagInfoVo::mLevelId},
                                                              FIELDS(ActivityLevelBagInfoVo, NeedMoney, ValueNum)};
  // Must be stored before the loop, because the status of the tiers is worked out from it.
  setRechargeMoney(integer(data, "rechargeMoney"));
  for (const Json::Value& entry : list(data, "rechargeList")) {
    const auto tier = make<ActivityLevelBagInfoVo>();
    read(*tier, entry, kTier);
    // The comparison gives 1 or 0. With a sum of 60, a tier for 30 gets 1 and a tier for 100 gets
    // 0; a tier without a positive amount stays 0.
    tier->setStatus(tier->getNeedMoney() > 0 && getRechargeMoney() >= tier->getNeedMoney());
    parseCommonAward(member(entry, "propList"), tier->propDic);
    levelBagDic.set(levelBagDic.count(), tier);
  }
}

void ActivityShouchongModel::onGetShouchongInfo(const Json::Value& data) {
  constexpr int kMostGoods = 5;
  bagVo = make<ActivityLevelBagVo>();
  for (int n = 1; n <= kMostGoods; ++n) {
    const auto goods =
        make<GoodsExVo>(integer(data, formatted("propType%d", n)), integer(data, formatted("propId%d", n)),
                        integer(data, formatted("propNum%d", n)));
    // Empty places are skipped without leaving a gap: if only places 1 and 3 are filled, their
    // goods get the keys 0 and 1.
    if (goods->getGoodsType() && goods->getGoodsId()) bagVo->goodsArray.set(bagVo->goodsArray.count(), goods);
  }
}
