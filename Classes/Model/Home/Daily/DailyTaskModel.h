#pragma once
#include "Net/BaseModel.h"

struct DailyTaskVo : BaseObject {
  FIELD(std::string, TaskDesc)
  FIELD(int, NeedCount)
  FIELD(int, Count)
  FIELD(int, AddScore)
  FIELD(int, Jump)        // number of the screen for the task
  FIELD(int, TaskStatus)  // 1: done
  FIELD(int, Level)       // team level from which the task can be done
};

struct DailyTaskPackageVo : BaseObject {
  FIELD(int, PackageId)  // 1 to 6
  FIELD(int, NeedScore)
  FIELD(int, AwardStatus)  // 0: not reached, 1: can be claimed, 2: claimed
  Dictionary<GoodsExVo> awardDic;
};

// Requests for the tasks of the day, and for the chests that are opened with their points.
class DailyTaskModel : public BaseModel {
 public:
  FIELD(int, Score)
  FIELD(int, RandomTaskCount)
  FIELD(int, MaxRandomTaskCount)
  FIELD(int, Refresh)  // new random tasks are free (0), cost diamonds (1), or are not available (2)
  FIELD(int, RefreshDiamond)
  FIELD(int, ActivityStatus)
  Dictionary<DailyTaskPackageVo> packageDic;
  Dictionary<DailyTaskVo> fixedTaskDic, randomTaskDic;

  bool getTaskList(Call<> done) { return post(1128, &DailyTaskModel::onGetTaskListCb, done); }
  bool getTaskAward(int packageId, Call<> done) { return post(1129, {{"packageId", packageId}}, done); }
  bool getTaskRefresh(Call<> done) { return post(1130, &DailyTaskModel::onGetTaskRefreshCb, done); }

 private:
  void onGetTaskListCb(const Json::Value& data);
  void onGetTaskRefreshCb(const Json::Value& data);
};
