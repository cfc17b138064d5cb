/*
 * Stores the terms and results of the manager's talks. Entering loads the counters and prices
 * together, a talk with one player brings his condition and the next price, and a talk with
 * several fills playerStatusDic.
 */
#include "Model/Staff/Talk/StadiumManagerOfficeModel.h"

#include "Model/Readers/Balances.h"

namespace {

constexpr FieldOf<StadiumManagerOfficeModel> kTalkTerms[] = {
    FIELDS(StadiumManagerOfficeModel, Count, SumCount, Diamond, ActivityCount, PositionDiamond, BuyDiamond,
           DiamondMaxCount, DiamondCount, RechargeStatus, VipStatus)};
constexpr FieldOf<PlayerStatusVo> kTalkedPlayer[] = {FIELDS(PlayerStatusVo, Id, Status)};

}  // namespace

void StadiumManagerOfficeModel::onEnterCb(const Json::Value& data) { read(*this, data, kTalkTerms); }

void StadiumManagerOfficeModel::onTalkOneCb(const Json::Value& data) {
  setPlayerStatus(integer(data, "playerStatus"));
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  // The counters of talks held are not changed here; they stay as enter() loaded them.
  setBuyDiamond(integer(data, "consDiamond"));
}

void StadiumManagerOfficeModel::onTalkSeveralCb(const Json::Value& data) {
  // A list that is null counts as empty.
  if (!data.isObject() || !data.isMember("list") || data["list"].isNumeric()) return void(fail("list error"));
  // The check above comes first, so a reply with a bad list changes neither the balance nor the
  // conditions.
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  for (const Json::Value& entry : list(data, "list")) {
    auto player = make<PlayerStatusVo>();
    read(*player, entry, kTalkedPlayer);
    playerStatusDic.set(player->getId(), player);
  }
}
