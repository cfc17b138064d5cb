/*
 * Stores the replies about player tasks in the model, and the stamina and diamonds they report in
 * the team state. The task list and its refresh share one handler, while the details, the start
 * and the result of a task each fill their own fields.
 */
#include "Model/Staff/Appointment/PlayerAppointModel.h"

#include "Model/Readers/Balances.h"

// The amount lies one level down, as "num" inside "tili", unlike the diamonds, which are read from
// the top level.
void PlayerAppointModel::readStamina(const Json::Value& data) {
  storeBalances(member(data, "tili"), {{"num", &TeamInfoVo::mTili}});
}

void PlayerAppointModel::onGetPlayerAppointCb(const Json::Value& data) {
  static constexpr FieldOf<PlayerAppointModel> kCounters[] = {
      FIELDS(PlayerAppointModel, CompleteTaskNum, MaxTaskNum, FreeFreshNum),
      {"freshDiamond", &PlayerAppointModel::mReDiamond}};
  static constexpr FieldOf<PlayerAppointVo> kTask[] = {
      FIELDS(PlayerAppointVo, TaskId, TaskStatus, CountDown, Position, PlayerId)};
  readStamina(data);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  read(*this, data, kCounters);
  readList(taskDic, member(data, "taskList"), kTask);
}

void PlayerAppointModel::onGetTaskDetail(const Json::Value& data) {
  static constexpr FieldOf<TaskVo> kDetail[] = {FIELDS(TaskVo, PlayerId, CountDown, TaskStatus)};
  readStamina(data);
  read(taskVo, data, kDetail);
  parseCommonAward(member(data, "basicPropList"), taskVo.basicPropDic);
  parseCommonAward(member(data, "morePropList"), taskVo.morePropDic);
}

void PlayerAppointModel::onGetTaskAppoint(const Json::Value& data) {
  readStamina(data);
  // This goes to the model's own CountDown; the one in taskVo stays as the last detail reply left
  // it.
  setCountDown(integer(data, "countDown"));
}

void PlayerAppointModel::onGetTaskFinish(const Json::Value& data) {
  taskFinishVo.setFinishStatus(integer(data, "taskCompleteStatus"));
  parseCommonAward(member(data, "basicAward"), taskFinishVo.basicAwardDic);
  parseCommonAward(member(data, "extraAward"), taskFinishVo.extraAwardDic);
}
