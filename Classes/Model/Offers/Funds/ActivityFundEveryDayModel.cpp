/*
 * Fills the model from the responses about the daily fund. The info response brings the state, the
 * coins and the funds, and an investment brings the drawn id and the new coins. Funds and notices
 * are added to those already held; no reader here clears them.
 */
#include "Model/Offers/Funds/ActivityFundEveryDayModel.h"

#include "Model/Readers/Balances.h"

void ActivityFundEveryDayModel::onGetFundEveryDayInfoCb(const Json::Value& data) {
  using Model = ActivityFundEveryDayModel;
  static constexpr FieldOf<Model> kState[] = {{"countDown", &Model::mTime}, FIELDS(Model, Status, Id)};
  static constexpr FieldOf<ActiveFundVo> kFund[] = {FIELDS(ActiveFundVo, Id, Icon, Name)};
  read(*this, data, kState);
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  for (const Json::Value& entry : list(data, "fundList")) {
    const auto fund = make<ActiveFundVo>();
    read(*fund, entry, kFund);
    parseCommonAward(member(entry, "propList"), fund->propDic);
    for (const long long place : fund->propDic.keys())
      if (fund->propDic.at(place)->getGoodsId() <= 0) fund->propDic.remove(place);
    // The key is the count before the insertion plus 1: with two funds held, the next gets 3.
    fundDic.set(fundDic.count() + 1, fund);
  }
}

void ActivityFundEveryDayModel::onGetInvestCb(const Json::Value& data) {
  // Status and Time keep their values until the info is read again.
  setId(integer(data, "id"));
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
}

void ActivityFundEveryDayModel::onGetMarqueeCb(const Json::Value& data) {
  static constexpr FieldOf<ActiveFundMarqueeVo> kLine[] = {FIELDS(ActiveFundMarqueeVo, TeamName, FundName, ColorName)};
  for (const Json::Value& entry : list(data, "newsList")) {
    marquee.push_back(make<ActiveFundMarqueeVo>());
    read(*marquee.back(), entry, kLine);
  }
}
