#include "Model/Trades/Conversion/SurpriseConvertModel.h"

#include "Model/Readers/OneGoods.h"

namespace {

constexpr FieldOf<SurpriseConvertModel> kConvertInfo[] = {
    FIELDS(SurpriseConvertModel, RemainTime, RecharegeNum, RedueNum)};
constexpr FieldOf<ExchangeListVo> kExchange[] = {
    FIELDS(ExchangeListVo, Id, Type, DiamondCount, FiledStatus, ExchangeCount, Count),
    FIELDS(ExchangeListVo, Type1, EqType1, Position1, Type2, EqType2, Position2),
    FIELDS(ExchangeListVo, Type3, Id3, Num3),
    {"star1", &ExchangeListVo::mStars1},
    {"star2", &ExchangeListVo::mStars2}};

}  // namespace

void SurpriseConvertModel::onMainInfoCb(const Json::Value& data) {
  read(*this, data, kConvertInfo);
  for (const Json::Value& entry : list(data, "exchangeList")) {
    const auto offer = make<ExchangeListVo>();
    read(*offer, entry, kExchange);
    offer->setRecharegeNum(getRecharegeNum());
    offer->setRedueNum(getRedueNum());
    if (const Ref<GoodsExVo> prop = readOneAward(member(entry, "prop"))) offer->propVo = prop;
    exchangeArr.push_back(offer);
  }
}

void SurpriseConvertModel::onConvertCb(const Json::Value& data) {
  if (!member(data, "diamond").isNull()) diamond = integer(data, "diamond");
  parseCommonAward(list(data, "awardList"), awardDic);
}
