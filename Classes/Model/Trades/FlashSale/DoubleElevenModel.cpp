#include "Model/Trades/FlashSale/DoubleElevenModel.h"

#include "Model/Readers/OneGoods.h"
#include "Util/Clock/SchedulerUtil.h"

namespace {

constexpr FieldOf<DoubleElevenVo> kSaleGoods[] = {FIELDS(DoubleElevenVo, Id, BuyNum, BuyPrice, CanRush, CountDown,
                                                         MaxBuyNum, OriginPrice, PropName, RushNum, RushPrice,
                                                         RushStatus)};
constexpr FieldOf<DoubleElevenShouSuVo> kRushBuyer[] = {FIELDS(DoubleElevenShouSuVo, Sid),
                                                        {"teamName", &DoubleElevenShouSuVo::mName},
                                                        {"channel", &DoubleElevenShouSuVo::mChannelId},
                                                        {"buyTime", &DoubleElevenShouSuVo::mTime}};

}  // namespace

void DoubleElevenModel::onMainInfoCb(const Json::Value& data) {
  setRemainingTime(integer(data, "countDown"));
  int place = 0;
  for (const Json::Value& entry : list(data, "userGoodsList")) {
    const auto goods = make<DoubleElevenVo>();
    read(*goods, entry, kSaleGoods);
    goods->setFinishTime(SchedulerUtil::getInstance()->serverTime + goods->getCountDown());
    goods->prop = readOneGoods(member(entry, "prop"));
    goods->prop->setName(goods->getPropName());
    goodsDic.set(place++, goods);
  }
}

void DoubleElevenModel::readBought(const Json::Value& data, Dictionary<GoodsExVo>& goods) {
  if (!member(data, "diamond").isNull()) totleDiamond = integer(data, "diamond");
  parseCommonAward(member(data, "propList"), goods);
}

void DoubleElevenModel::onRankCb(const Json::Value& data) {
  readList(rankDic, list(data, "userRanklist"), kRushBuyer);
  for (auto [place, buyer] : rankDic) buyer.setRank(static_cast<int>(place) + 1);
}
