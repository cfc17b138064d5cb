#include "Util/Clock/PollingModel.h"

#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/json.h"

namespace {

using M = PollingModel;

constexpr FieldOf<M> kLingTili[] = {FIELDS(M, AddTiliStatus, AddTiliType)};
constexpr FieldOf<M> kDati[] = {FIELDS(M, AnswerStatus)};
constexpr FieldOf<M> kEuroCup[] = {FIELDS(M, EuropeStatus)};
constexpr FieldOf<M> kGreenShade[] = {FIELDS(M, BigMatchTime, KuafuMatchStatus, CorpsMatchStatus, OpenCorpsStatus)};
constexpr FieldOf<M> kUserTip[] = {
    FIELDS(M, SignStatus, RichStatus, TowerStatus, CupStatus, PveStatus, FiledTime, CoinTime, RechargeStatus,
           ConsStatus, BootStatus, EqStatus, PlayerStatus, ActionCount, CoachStatus, BusinessStatus),
    {"coachAwakenStatus", &M::mCoachAwakeStatus}};
constexpr FieldOf<M> kRechargeCost[] = {FIELDS(M, RechargeStatus, ConsStatus, BootStatus),
                                        {"consPropStatus", &M::mDirectCostStatus},
                                        {"oneRechargeStatus", &M::mSingleRechargeStatus}};
constexpr FieldOf<M> kDebris[] = {FIELDS(M, EqStatus, PlayerStatus, CoachStatus, LevelStatus),
                                  {"coachAwakenStatus", &M::mCoachAwakeStatus}};

}  // namespace

void PollingModel::onGetServerTimeCb(const Json::Value& data) {
  user().setServerTime(number(data, "serverTime") / 1000 - SchedulerUtil::kBehind);
}

void PollingModel::onGetTipNumsCb(const Json::Value& data) {
  TipUtil& tips = *TipUtil::getInstance();
  tips.setSign(integer(data, "dayStatus"));
  tips.setDazhuanpanNum(integer(data, "lotteryCount"));
  tips.setMenshenNum(integer(data, "bargodCount"));
}

void PollingModel::onGetLingTiliStatusCb(const Json::Value& data) { read(*this, data, kLingTili); }
void PollingModel::onGetDatiStatusCb(const Json::Value& data) { read(*this, data, kDati); }
void PollingModel::onGetEuroCupStatus(const Json::Value& data) { read(*this, data, kEuroCup); }
void PollingModel::onGreenShade(const Json::Value& data) { read(*this, data, kGreenShade); }
void PollingModel::onRechargeCostTipCb(const Json::Value& data) { read(*this, data, kRechargeCost); }
void PollingModel::onDebrisTipCb(const Json::Value& data) { read(*this, data, kDebris); }

void PollingModel::onUserTipCb(const Json::Value& data) {
  read(*this, data, kUserTip);
  for (const Json::Value& seconds : list(data, "coachList")) coachList.push_back(integer(seconds));
}

void PollingModel::onFuztionStatusCb(const Json::Value& data) { readFuzionTimes(data, fuztionTimes); }
