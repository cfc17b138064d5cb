#include "Model/Draws/FlipCards/NecessitiesModel.h"

void NecessitiesModel::readPage(const Json::Value& page) {
  constexpr FieldOf<NecessitiesModel> kPage[] = {FIELDS(NecessitiesModel, CountDown, Status, Day)};
  constexpr FieldOf<NecessitiesInfoVo> kGoods[] = {FIELDS(NecessitiesInfoVo, Id, PropId, PropNum, HotStatus, Status)};
  hasPage = true;
  read(*this, page, kPage);
  for (const Json::Value& entry : list(page, "goodsList")) {
    goods.push_back(make<NecessitiesInfoVo>());
    read(*goods.back(), entry, kGoods);
  }
}

void NecessitiesModel::onGetLingquAwardCb(const Json::Value& data) {
  if (const Json::Value& page = member(data, "goodsResp"); page.isObject()) readPage(page);
  parseCommonAward(list(data, "propList"), awardDic);
}
