/*
 * Stores the responses of the pre-season training in the model's records, where callers find them
 * once their request is done. Plain numbers are read through field tables, while the dictionaries
 * of gains and factors go through one shared reader.
 */
#include "Model/Grounds/PreTrain/PreTrainModel.h"

#include "Model/Readers/Balances.h"

namespace {

// The name of the key is a parameter because gains are keyed by "type" and factors by "count":
// with "type", an entry of type 3 and addValue 25 sets key 3 to 25.
void readAddValues(IntDictionary& values, const Json::Value& entries, const char* key) {
  for (const Json::Value& entry : entries) values.set(integer(entry, key), make<Box<int>>(integer(entry, "addValue")));
}

}  // namespace

void PreTrainModel::onPreTrainMainInfoCb(const Json::Value& data) {
  static constexpr FieldOf<PreTrainMainVo> kState[] = {FIELDS(PreTrainMainVo, Count, AddAll, RemainingTime)};
  setPropNum(integer(data, "propNum"));
  read(mainVo, data, kState);
  readAddValues(mainVo.attDic, list(data, "attList"), "type");
}

void PreTrainModel::onPreTrainConInfoCb(const Json::Value& data) {
  static constexpr FieldOf<PreTrainConVo> kItem[] = {FIELDS(PreTrainConVo, Id, Num, Status)};
  trainingsLeft = integer(data, "count");
  readList(conDic, member(data, "itemList"), kItem);
}

// Serves both the loading and the activation of an award, so either response has to bring
// "awardList".
void PreTrainModel::onPreTrainAwardInfoCb(const Json::Value& data) {
  static constexpr FieldOf<PreTrainAwardVo> kAward[] = {FIELDS(PreTrainAwardVo, Id, NewNum, NeedNum, Status)};
  readList(awardDic, member(data, "awardList"), kAward);
}

void PreTrainModel::onPreTrainStartInfoCb(const Json::Value& data) {
  static constexpr FieldOf<PreTrainStartVo> kStart[] = {FIELDS(PreTrainStartVo, MinValue, Rate, Curvature, BaoDi,
                                                               MinAttValue, PropNum, Count, FrontMin, FrontMax, BackMin,
                                                               BackMax)};
  read(startVo, data, kStart);
  readAddValues(startVo.countDic, list(data, "countList"), "count");
}

void PreTrainModel::onPreTrainBeginCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  // The gain of this one training; the totals in mainVo.attDic stay as they are until the main
  // info is loaded again.
  readAddValues(attDic, list(data, "attList"), "type");
}
