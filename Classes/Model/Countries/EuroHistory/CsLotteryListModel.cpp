/*
 * Keeps the draws left, the goods on the wheel and the goods drawn. Both answers go through
 * readByPlace(), so both dictionaries use positions on the wheel as keys.
 */
#include "Model/Countries/EuroHistory/CsLotteryListModel.h"

namespace {

void readByPlace(const Json::Value& awards, Dictionary<GoodsExVo>& bySort) {
  Dictionary<GoodsExVo> listed;
  BaseModel::parseCommonAward(awards, listed);
  bySort.clear();
  // The index leads back to the JSON entry, which holds the position: entry 0 with "sort" 5 gets
  // the key 5.
  for (auto [index, goods] : listed) bySort.set(integer(awards[static_cast<int>(index)], "sort"), Ref(&goods));
}

}  // namespace

void CsLotteryListModel::onGetCsLotteryListCb(const Json::Value& data) {
  setLotteryCount(integer(data, "count"));
  readByPlace(list(data, "awardList"), lotteryDic);
}

void CsLotteryListModel::onGetCsEuroAwardCb(const Json::Value& data) {
  setLotteryCount(integer(data, "count"));
  // The single prize is wrapped in an array to suit readByPlace(); without a prize the array stays
  // empty.
  Json::Value drawn(Json::arrayValue);
  if (const Json::Value& award = member(data, "propResp"); award.isObject()) drawn.append(award);
  readByPlace(drawn, awardDic);
}
