#pragma once
#include "Net/BaseModel.h"

struct DailyTaskVo : BaseObject {
  FIELD(std::string, TaskDesc)
  FIELD(int, NeedCount)
  FIELD(int, Count)
  FIELD(int, AddScore)
  FIELD(int, Jump)        // where the task is done
  FIELD(int, TaskStatus)  // 1: done
  FIELD(int, Level)       // from which team level on
};

struct DailyTaskPackageVo : BaseObject {
  FIELD(int, PackageId)  // 1 to 6
  FIELD(int, NeedScore)
  FIELD(int, AwardStatus)  // 0 not yet, 1 can be taken, 2 taken
  Dictionary<GoodsExVo> awardDic;
};

// The tasks of the day, and the chests that their points open.
class DailyTaskModel : public BaseModel {
 public:
  FIELD(int, Score)
  FIELD(int, RandomTaskCount)
  FIELD(int, MaxRandomTaskCount)
  FIELD(int, Refresh)  // of the random tasks: 0 free, 1 for diamonds, 2 no more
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
