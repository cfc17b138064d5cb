/*
 * Keeps the state of the fans' clerk, the current order and its quote. The state request and a
 * started task go through parseFSMainInfo(), which reads all three, whereas asking for a price
 * updates the quote alone. Quotes have different JSON names in these two cases, hence the two
 * field tables for one record.
 */
#include "Model/Home/Delegation/FansClerkModel.h"

#include "Model/Readers/Balances.h"

namespace {

constexpr FieldOf<HelpFsMainVo> kFansState[] = {FIELDS(HelpFsMainVo, SweepStatus, SweepTime, Level),
                                                {"openStatus", &HelpFsMainVo::mAutoAssigned}};
constexpr FieldOf<FansQuoteVo> kFansPresentQuote[] = {
    FIELDS(FansQuoteVo, RedueCoin, RedueDiamond, AwardCoin, AwardFans), {"maxRefreshCount", &FansQuoteVo::mMaxCount}};
constexpr FieldOf<FansQuoteVo> kFansAskedQuote[] = {{"reduCoin", &FansQuoteVo::mRedueCoin},
                                                    {"reduDiamond", &FansQuoteVo::mRedueDiamond},
                                                    {"coin", &FansQuoteVo::mAwardCoin},
                                                    {"fans", &FansQuoteVo::mAwardFans},
                                                    {"maxRefreshCount", &FansQuoteVo::mMaxCount}};

}  // namespace

void FansClerkModel::parseFSMainInfo(const Json::Value& info) {
  const Json::Value& order = member(info, "reqParamvo");
  // Filled by position, so the values must follow the member order of FansOrder: clerk, type,
  // refreshes.
  fsMainInfo.order = {integer(order, "manager"), integer(order, "type"), integer(order, "refreshCount")};
  read(fsMainInfo, info, kFansState);
  read(fsMainInfo.quote, info, kFansPresentQuote);
  fsMainInfo.setCardNum(integer(member(info, "prop"), "num"));
  fsMainInfo.setCostCardNum(integer(member(info, "costProp"), "num"));

  const Json::Value& awards = member(info, "awardList");
  parseCommonAward(awards, fsMainInfo.awardDic);
  // Amounts are kept in BigNum, and GoodsNum is set to 0 so that it holds no second amount. The
  // dictionary key is also the index into the JSON list, so both must number the goods alike.
  for (auto [place, goods] : fsMainInfo.awardDic) {
    goods.setGoodsNum(0);
    goods.setBigNum(number(awards[static_cast<int>(place)], "bigNum"));
    // The award status is not among the fields read above; one amount above 0 is enough to mark an
    // award as waiting.
    if (goods.getBigNum() > 0) fsMainInfo.setAwardStatus(1);
  }
}

void FansClerkModel::omGetFsCostCb(const Json::Value& data) { read(fsMainInfo.quote, data, kFansAskedQuote); }

void FansClerkModel::onGetFsTaskCb(const Json::Value& data) {
  // Checked before anything is stored, so a response without the state changes neither the team's
  // coins nor fsMainInfo.
  if (member(data, "sweepStatus").isNull()) return void(fail());
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  parseFSMainInfo(data);
}
