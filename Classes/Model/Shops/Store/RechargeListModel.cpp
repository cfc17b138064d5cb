/*
 * Reads the answers about packs of diamonds, the month card, the exchange of legend points and the
 * order for a payment. Most values stay in the model for the caller, but an exchange also updates
 * the team's diamonds.
 */
#include "Model/Shops/Store/RechargeListModel.h"

#include "Model/Readers/Balances.h"

void RechargeListModel::onGetRechargeListCb(const Json::Value& data) {
  static constexpr FieldOf<RechargeVo> kPack[] = {
      FIELDS(RechargeVo, Id, Money, Amount, Type, Day, Largess, Icon, RemainDay), {"pid", &RechargeVo::mPID}};
  setLegendNum(integer(data, "legendPointNum"));
  setDuiHuanNum(integer(data, "changedChips"));
  readList(packs, list(data, "list"), kPack, &RechargeVo::mId);
}

void RechargeListModel::onMonthCardTimeCb(const Json::Value& data) {
  static constexpr FieldOf<RechargeListModel> kCard[] = {
      FIELDS(RechargeListModel, RechargeId, RemainingTime, DayCount)};
  read(*this, data, kCard);
}

void RechargeListModel::onBuyLegendsCb(const Json::Value& data) {
  // "chips" is the number of points after the exchange and replaces the one that came with the
  // packs as "legendPointNum".
  setLegendNum(integer(data, "chips"));
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  setDuiHuanNum(integer(data, "changedChips"));
}

void RechargeListModel::onGetUcOrderIdCb(const Json::Value& data) {
  setOrderId(text(data, "orderId"));
  setNotifyUrl(text(data, "notifyUrl"));
  // Both texts are stored before this test, so an empty id from the server and a missing one are
  // treated alike.
  if (getOrderId().empty()) fail();  // a payment without an order would buy nothing
}
