/*
 * Fetches a delegated task and the additions that players bring to it, from two tables that share
 * the task id.
 */
#include "Data/Grounds/PlayerAppointData.h"

namespace {

// PlayerId, TaskStatus, CountDown and Position have no column here, so the table does not supply
// them. The task_ columns are named by hand because their fields lack that prefix.
constexpr FieldOf<PlayerAppointVo> kTask[] = {
    FIELDS(PlayerAppointVo, Id, TaskId, Icon, PlayerNum, CostTime, CostEnergy),
    {"task_star", &PlayerAppointVo::mStar},
    {"task_title", &PlayerAppointVo::mTitle},
    {"task_desc", &PlayerAppointVo::mDesc},
    {"task_tips", &PlayerAppointVo::mTip}};
const Table<PlayerAppointVo> tasks{Db::Cache, "common_player_delegate_task", kTask};

// The field SpecifcPosition is spelt differently from its column, so the pair is written out.
constexpr FieldOf<TaskaAditionVo> kAddition[] = {FIELDS(TaskaAditionVo, Id, TaskId, Star4, Star5, Star6, Star7, Star8,
                                                        Level50, Level60, Level70, Level80, Position, OtherPosition),
                                                 {"specific_position", &TaskaAditionVo::mSpecifcPosition}};
const Table<TaskaAditionVo> additions{Db::Cache, "common_player_delegate_addition", kAddition};

}  // namespace

void PlayerAppointData::getTaskDetailById(int taskId, PlayerAppointVo& task) {
  tasks.one(task, "where task_id = ?", taskId);
}

void PlayerAppointData::getTaskaAditionVoById(int taskId, TaskaAditionVo& addition) {
  additions.one(addition, "where task_id = ?", taskId);
}
