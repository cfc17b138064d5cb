/*
 * Reads the responses of the honour store: the exchange of goods for score, the list of offers and
 * a purchase. Results stay in the model for the caller, except the gems left after an exchange,
 * which also go into team state.
 */
#include "Model/Cards/HonourStore/HonorStoreModle.h"

#include "Data/Names/Items.h"
#include "Model/Readers/Totals.h"
#include "Util/Team/UserData.h"

void HonorStoreModle::onGetDuihuanScoreCb(const Json::Value& data) {
  for (const Json::Value& award : member(data, "awardList")) {
    // Only the first award of score counts. If there is none, the former PropNum stays.
    if (integer(award, "id") != item::kHonourScore) continue;
    setPropNum(integer(award, "num"));
    break;
  }
  constexpr FieldOf<GoodsExVo> kLeft[] = {{"propertyId", &GoodsExVo::mGoodsId}, {"num", &GoodsExVo::mGoodsNum}};
  readList(userPropDic, member(data, "userPropList"), kLeft);
  for (auto [place, left] : userPropDic)
    if (left.getGoodsId() == item::kGem) user().teamInfo.setGem(left.getGoodsNum());
}

void HonorStoreModle::onGetMallInfoCb(const Json::Value& data) {
  constexpr FieldOf<HonorMallInfoVo> kOffer[] = {FIELDS(HonorMallInfoVo, Id, Type, Club, Number, PropType, PropName,
                                                        PropIcon, PropId, PropNum, Prop, MaxNum, Vip, Sort, BuyNum,
                                                        Price, Icon, Icon2, Icon3, CardName, Desc)};
  setRemainingTime(integer(data, "remainTime"));
  for (const Json::Value& entry : member(data, "mallList")) {
    const auto offer = make<HonorMallInfoVo>();
    read(*offer, entry, kOffer);
    parseCommonAward(member(entry, "propList"), offer->propList);
    // The count before the insertion serves as the next key: in an empty dictionary the offers get
    // 0, 1, 2 and so on, in the response's order.
    mallInfoDic.set(mallInfoDic.count(), offer);
  }
}

void HonorStoreModle::onGetBuyCb(const Json::Value& data) {
  scoreLeft = totalIn(data, "propNum");
  parseCommonAward(member(data, "awardList"), buyAwardDic);
}
