/*
 * Sends the requests for tiered, exchange and recruitment activities and turns each response into
 * fields and dictionaries of the model. The kind of an activity decides both the command and the
 * handler. The exchange handlers build on one another: the first list passes through the handler
 * for new offers, and that one and the handler for a finished exchange end in the same reader of
 * offers. Tiers and offers are stored under their ids, without clearing the dictionary first.
 */
#include "Model/Activities/Activity/ActivityCommonModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Totals.h"

namespace {

constexpr FieldOf<ActivityCommonVo> kTier[] = {
    FIELDS(ActivityCommonVo, ActivityId, Id, SumMoney, NeedMoney, Level, AwardStatus)};
constexpr FieldOf<ActivityExchangeVo> kOffer[] = {
    FIELDS(ActivityExchangeVo, ActivityId, Id, Count, NewCount, NewPackageNum, AwardStatus, RandStatus, PackageType,
           PackageId, PackageNum, PackageIcon1, PackageIcon2, PackageIcon3, PackageName, PackageDesc)};
constexpr FieldOf<GoodsExVo> kOfferCost[] = {{"propType", &GoodsExVo::mGoodsType},
                                             {"propId", &GoodsExVo::mGoodsId},
                                             {"propNum", &GoodsExVo::mGoodsNum},
                                             {"newPropNum", &GoodsExVo::mLevel}};

}  // namespace

// The kinds other than Exchange share onTiers, because they differ in the command but not in the
// form of the response. Their result is in activityDic, that of Exchange in exchangeDic.
bool ActivityCommonModel::getActivityInfo(int activityId, int kind, Call<> done) {
  const Parameters parameters{{"activityId", activityId}};
  switch (kind) {
    case Recharge:
      return post(1138, parameters, &ActivityCommonModel::onTiers, done);
    case Consumption:
      return post(1140, parameters, &ActivityCommonModel::onTiers, done);
    case Exchange:
      return post(1141, parameters, &ActivityCommonModel::onOffers, done);
    case LevelSprint:
      return post(1191, parameters, &ActivityCommonModel::onTiers, done);
    case SingleRecharge:
      return post(1675, parameters, &ActivityCommonModel::onTiers, done);
    case Login:
    case Festival:
      return post(1192, parameters, &ActivityCommonModel::onTiers, done);
    default:
      return false;
  }
}

void ActivityCommonModel::onTiers(const Json::Value& data) {
  readHead(data);
  setRedueDiamond(integer(data, "redueDiamond"));
  for (const Json::Value& entry : list(data, "awardList")) {
    const auto tier = make<ActivityCommonVo>();
    read(*tier, entry, kTier);
    parseCommonAward(member(entry, "propList"), tier->propDic);
    activityDic.set(tier->getId(), tier);
  }
}

void ActivityCommonModel::readOffers(const Json::Value& data) {
  setExchangeStatus(integer(data, "exchangeStatus"));
  for (const Json::Value& entry : list(data, "awardList")) {
    const auto offer = make<ActivityExchangeVo>();
    read(*offer, entry, kOffer);
    parseCommonAward(member(entry, "propList"), offer->propDic);
    const Json::Value& costs = member(entry, "exchangePropList");
    // Reads only the pictures and the options, since this response has other names for the remaining members.
    parseCommonAward(costs, offer->exchangePropDic);
    // The key of each cost is its index in the list, so the cost at place 1 takes its type, id and
    // numbers from costs[1].
    for (auto [place, cost] : offer->exchangePropDic) read(cost, costs[static_cast<int>(place)], kOfferCost);
    exchangeDic.set(offer->getId(), offer);
  }
}

void ActivityCommonModel::onOffers(const Json::Value& data) {
  readHead(data);
  setRefreshStatus(integer(data, "refreshStatus"));
  // From here on the response is read like that of a refresh, which lacks the head and the refresh
  // status.
  onNewOffers(data);
}

void ActivityCommonModel::onNewOffers(const Json::Value& data) {
  setRefeshDiamond(integer(data, "diamond"));
  // The balance goes into the team info, not into this model.
  storeBalances(data, {{"remainingDiamond", &TeamInfoVo::mDiamond}});
  readOffers(data);
}

void ActivityCommonModel::onExchanged(const Json::Value& data) {
  // Unlike in onNewOffers, the total stays in the model, and the caller has to take it from there.
  diamondsLeft = totalIn(data, "diamond");
  readOffers(data);
}

void ActivityCommonModel::onRecruit(const Json::Value& data) {
  static constexpr FieldOf<ActivityCommonModel> kProps[] = {
      FIELDS(ActivityCommonModel, PropType, PropId, PropType1, PropId1)};
  readHead(data);
  read(*this, data, kProps);
}

void ActivityCommonModel::onNewRecruit(const Json::Value& data) {
  setRemainingTime(integer(data, "time"));
  setPropNum(integer(data, "propNum"));
  for (const Json::Value& entry : list(data, "list")) {
    const int club = integer(entry, "club"), player = integer(entry, "playerId");
    // Skipped before need(), so that an entry without a player creates no record for its club. An
    // id of 0 would also look like a free place below.
    if (player < 1) continue;
    // Entries of one club share a record: players 10 and 11 of club 3 become PlayerId1 and
    // PlayerId2, in the order of the list.
    SuperStarVo& stars = superStarDic.need(club);
    stars.setClub(club);
    (stars.getPlayerId1() ? stars.mPlayerId2 : stars.mPlayerId1) = player;
  }
}
