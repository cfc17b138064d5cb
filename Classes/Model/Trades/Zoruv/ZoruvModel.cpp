#include "Model/Trades/Zoruv/ZoruvModel.h"

#include "Model/Readers/Balances.h"

void ZoruvModel::onGetZoruvInfoCb(const Json::Value& data) {
  constexpr FieldOf<ZoruvModel> kStage[] = {FIELDS(ZoruvModel, Stage, FreshDiamond),
                                            {"countDown", &ZoruvModel::mCountDownTime}};
  constexpr FieldOf<ZoruvVo> kMission[] = {{"desc", &ZoruvVo::mTaskDes},    {"demand", &ZoruvVo::mAllTimes},
                                           {"curNum", &ZoruvVo::mCurTimes}, {"missionId", &ZoruvVo::mTaskId},
                                           {"jump", &ZoruvVo::mJump},       {"minType", &ZoruvVo::mTaskType},
                                           {"status", &ZoruvVo::mBtnStatus}};
  read(*this, data, kStage);
  readSavings(data);
  int place = 0;
  for (const Json::Value& entry : list(data, "missionList")) {
    const auto mission = make<ZoruvVo>();
    read(*mission, entry, kMission);
    parseCommonAward(list(entry, "propList"), mission->propDic);
    missionDic.set(place++, mission);
  }
}

void ZoruvModel::readSavings(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  const Json::Value &ticket = member(data, "extractTicket"), &saved = member(data, "savingDiamond");
  if (!ticket.isObject() || !saved.isObject()) return;
  extractTicket = integer(ticket, "num");
  savingDiamond = integer(saved, "num");
}

void ZoruvModel::onFinishTaskCb(const Json::Value& data) {
  setCurgetTimes(integer(data, "getNum"));
  setSurplusgetTimes(integer(data, "remainNum"));
  parseCommonAward(list(data, "propList"), awardDic);
}

void ZoruvModel::onGetDiamondCb(const Json::Value& data) {
  setGainDiamond(integer(data, "getDiamond"));
  readSavings(data);
}
