/*
 * Builds merchantVo anew from each response, for the main request as well as for a trade, whose
 * response nests the same data under "mainInfo". Tables read the flat fields first; a second pass
 * then adds the nested goods and awards, using each dictionary key as the index of the JSON entry
 * that it came from.
 */
#include "Model/Trades/LegendMerchant/LegendMerchantModel.h"

#include "Model/Readers/OneGoods.h"
#include "Util/Team/UserData.h"

namespace {

constexpr FieldOf<LegendRerchantVo> kMerchant[] = {FIELDS(LegendRerchantVo, CountDown, Score, ChooseId)};
constexpr FieldOf<LRGoodsVo> kPlace[] = {
    FIELDS(LRGoodsVo, GoodsId, Desc, Num, LimitNum, Type, PropType, Star, Category),
    FIELDS(LRGoodsVo, Status, Score, Diamond, CostNum)};
constexpr FieldOf<LRAwardVo> kReached[] = {FIELDS(LRAwardVo, Status, Desc)};

}  // namespace

void LegendMerchantModel::parseMainData(const Json::Value& data) {
  merchantVo = make<LegendRerchantVo>();
  read(*merchantVo, data, kMerchant);
  merchantVo->setDiamond(member(data, "diamond").isNull() ? user().teamInfo.getDiamond() : integer(data, "diamond"));
  const Json::Value& places = list(data, "goodsList");
  readList(merchantVo->goodsDic, places, kPlace);
  for (auto [place, goods] : merchantVo->goodsDic) {
    // If readOneAward gives null, the empty goods made together with the place stay, so the next
    // line still has an object to write to.
    if (const Ref<GoodsExVo> prop = readOneAward(member(places[static_cast<int>(place)], "prop"))) goods.prop = prop;
    // The goods carry the number that the club has, not the number wanted: with Num 3 and LimitNum
    // 5, prop gets 3.
    goods.prop->setGoodsNum(goods.getNum());
  }
  const Json::Value& awards = list(data, "awardList");
  readList(merchantVo->awardsDic, awards, kReached);
  for (auto [place, award] : merchantVo->awardsDic)
    parseCommonAward(list(awards[static_cast<int>(place)], "propList"), award.awardPropDic);
}

void LegendMerchantModel::onGetTradeCb(const Json::Value& data) {
  parseMainData(member(data, "mainInfo"));
  if (const Ref<GoodsExVo> taken = readOneAward(member(data, "prop"))) tradePropDic.set(0, taken);
}
