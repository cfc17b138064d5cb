/*
 * Reads the tasks of both kinds of players through readTasks, which keys them by id. An inviter's
 * tasks form one flat dictionary, while those of a player who has come back are split into one
 * dictionary per day.
 */
#include "Model/Trades/PlayerRecall/ActivityPlayerModel.h"

namespace {

void readTasks(const Json::Value& entries, ActivityPlayerModel::Tasks& tasks) {
  static constexpr FieldOf<ActivityPlayerVo> kTask[] = {
      FIELDS(ActivityPlayerVo, Id, Desc, Type, NewNum, NeedNum, AwardStatus, Jump)};
  for (const Json::Value& entry : entries) {
    const auto task = make<ActivityPlayerVo>();
    read(*task, entry, kTask);
    BaseModel::parseCommonAward(member(entry, "propList"), task->propDic);
    tasks.set(task->getId(), task);
  }
}

}  // namespace

void ActivityPlayerModel::callInfoCb(const Json::Value& data) {
  // CodeStatus, OpenStatus and NewDay are not in this table, so the response for an inviter does
  // not touch them.
  static constexpr FieldOf<ActivityPlayerModel> kInfo[] = {FIELDS(ActivityPlayerModel, InviteCode, RemainingTime)};
  read(*this, data, kInfo);
  readTasks(list(data, "awardList"), taskDic);
}

void ActivityPlayerModel::backInfoCb(const Json::Value& data) {
  static constexpr FieldOf<ActivityPlayerModel> kInfo[] = {
      FIELDS(ActivityPlayerModel, RemainingTime, CodeStatus, OpenStatus, NewDay, InviteCode)};
  read(*this, data, kInfo);
  for (const Json::Value& day : list(data, "awardList")) {
    // Each day needs a dictionary of its own: tasks of two days may then have the same id without
    // colliding.
    const auto tasks = make<Tasks>();
    readTasks(list(day, "taskList"), *tasks);
    dayDic.set(integer(day, "day"), tasks);
  }
}
