/*
 * Stores the state of the shop, its goods and the entry that a purchase delivered. The keys of
 * goodsDic are the ids that buyCsEuroPlayer() expects, although the request calls them "goodsId".
 */
#include "Model/Countries/EuroCup/CsStoreModel.h"

void CsStoreModel::onGetMallGoodsListCb(const Json::Value& data) {
  static constexpr FieldOf<MallGoodsVo> kEntry[] = {
      FIELDS(MallGoodsVo, Id, BuyCount, GoodsId, Price, BuyType, Type, MallType, Name),
      FIELDS(MallGoodsVo, Icon, Icon2, Icon3, CardName, Desc, ResetDiamond),
      FIELDS(MallGoodsVo, ActivityType, RemainingTime),
      {"goodsNum", &MallGoodsVo::mNum},
      {"disCountPrice", &MallGoodsVo::mDiscountPrice},
      {"toBuyCount", &MallGoodsVo::mBoughtCount}};
  static constexpr FieldOf<CsStoreModel> kShop[] = {FIELDS(CsStoreModel, Status, RemainTime, EuropeScore)};
  read(*this, data, kShop);
  // The key is Id and not GoodsId, so two entries that offer the same goods stay apart.
  readList(goodsDic, list(data, "mallresp"), kEntry, &MallGoodsVo::mId);
}

void CsStoreModel::onBoughtCsEuroPlayer(const Json::Value& data) {
  if (!list(data, "list").empty()) boughtId = integer(data, "id");
}
