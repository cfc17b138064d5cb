/*
 * Fills the model with the day's tasks and the chests for their points. A full task list replaces
 * the state, the chests and both groups of tasks, while a refresh replaces the random tasks and
 * the team's diamonds and leaves the rest as the last full list set it.
 */
#include "Model/Home/Daily/DailyTaskModel.h"

#include "Model/Readers/Balances.h"

namespace {

constexpr FieldOf<DailyTaskVo> kTask[] = {
    FIELDS(DailyTaskVo, TaskDesc, NeedCount, Count, AddScore, Jump, TaskStatus, Level)};

}  // namespace

void DailyTaskModel::onGetTaskListCb(const Json::Value& data) {
  constexpr FieldOf<DailyTaskModel> kState[] = {
      FIELDS(DailyTaskModel, Score, RandomTaskCount, MaxRandomTaskCount, Refresh, RefreshDiamond, ActivityStatus)};
  constexpr FieldOf<DailyTaskPackageVo> kPackage[] = {FIELDS(DailyTaskPackageVo, PackageId, NeedScore, AwardStatus)};
  read(*this, data, kState);
  packageDic.clear();
  for (const Json::Value& entry : list(data, "packgeList")) {
    auto package = make<DailyTaskPackageVo>();
    read(*package, entry, kPackage);
    parseCommonAward(list(entry, "awardList"), package->awardDic);
    // Chests are found by their package id, not by their place in the list.
    packageDic.set(package->getPackageId(), package);
  }
  fixedTaskDic.clear();
  readList(fixedTaskDic, list(data, "fixedTaskList"), kTask);
  randomTaskDic.clear();
  readList(randomTaskDic, list(data, "randomTaskList"), kTask);
}

void DailyTaskModel::onGetTaskRefreshCb(const Json::Value& data) {
  // New random tasks can cost diamonds, so the team's balance is updated along with them.
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  randomTaskDic.clear();
  readList(randomTaskDic, list(data, "randomTaskList"), kTask);
}
