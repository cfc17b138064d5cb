/*
 * Fills the model from the responses on the society's general state, its maintenance and its
 * training. Some fields have several sources: both maintenance handlers update the number of
 * actions left, and the state of the training comes with the general information, the training
 * page and a start. New balances of the team go through storeBalances(), while prices and awards
 * stay in the model.
 */
#include "Model/Clans/Society/SocietyModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Lists.h"

namespace {

constexpr FieldOf<SocietyModel> kSocietyInfo[] = {
    FIELDS(SocietyModel, Title, TitleStatus, Chairman, GuildCount, ActionCount, TrainStatus, FallCon, NewCon,
           MatchStatus, TeamUid),
    {"awardStatus", &SocietyModel::mMatchAwardStatus}};
constexpr FieldOf<SocietyModel> kMaintenance[] = {FIELDS(SocietyModel, Count, MaxCount)};
constexpr FieldOf<MaintenanceInfoVo> kMaintenanceKind[] = {FIELDS(MaintenanceInfoVo, Type, PropNum, NeedProp)};
constexpr FieldOf<SocietyModel> kMaintained[] = {FIELDS(SocietyModel, Count, PropNum, FallPropNum, EventStatus)};
constexpr FieldOf<MaintenanceEventVo> kMaintenanceEvent[] = {FIELDS(MaintenanceEventVo, Title, Desc)};
constexpr FieldOf<SocietyModel> kTraining[] = {
    FIELDS(SocietyModel, TrainStatus, RemainTime, TrainName, TrainCount, JoinStatus)};

}  // namespace

void SocietyModel::onInfoCb(const Json::Value& data) { read(*this, data, kSocietyInfo); }

void SocietyModel::onMaintenanceInfoCb(const Json::Value& data) {
  read(*this, data, kMaintenance);
  // The two counts are already stored when a missing list makes the request fail.
  if (!hasList(data, "list")) return void(fail());
  readList(maintenanceDic, list(data, "list"), kMaintenanceKind, &MaintenanceInfoVo::mType);
}

void SocietyModel::onMaintenanceActionCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Coin, Diamond)});
  read(*this, data, kMaintained);
  const Json::Value& event = member(data, "event");
  // The status comes from this same response, so the check has to follow read(). An event is built
  // only if the status is 1 and "event" is an object.
  if (getEventStatus() != 1 || !event.isObject()) return;
  maintenanceEvent = make<MaintenanceEventVo>();
  read(*maintenanceEvent, event, kMaintenanceEvent);
  parseCommonAward(list(event, "propList"), maintenanceEvent->propArray);
}

void SocietyModel::onTrainingInfoCb(const Json::Value& data) {
  read(*this, data, kTraining);
  // Here "diamond" is the price of a start, so it stays in the model. In onTrainingStartCb() the
  // same key is stored as a balance.
  setDiamond(integer(data, "diamond"));
}

void SocietyModel::onTrainingStartCb(const Json::Value& data) {
  read(*this, data, kTraining);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  setOpenDiamond(integer(data, "openDiamond"));
  parseCommonAward(list(data, "awardList"), awardDic);
}

void SocietyModel::onTrainingJoinCb(const Json::Value& data) {
  setAwardStatus(integer(data, "awardStatus"));
  parseCommonAward(list(data, "awardList"), awardDic);
}
