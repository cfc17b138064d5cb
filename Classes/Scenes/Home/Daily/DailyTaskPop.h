#pragma once
#include "Model/Home/Daily/DailyTaskModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Goods/AwardPop.h"

// A chest of the daily tasks. When it has been claimed, "DailyTaskUpdateInfo" is posted with its number.
class DailyTaskPop : public AwardPop {
 public:
  static DailyTaskPop* show(const DailyTaskPackageVo& package) { return Pop::show<DailyTaskPop>(package); }
  explicit DailyTaskPop(const DailyTaskPackageVo& package);

 private:
  void take() override;
  void onLingquCb(DailyTaskModel& model);
  int id_;
  Pending<DailyTaskModel> model_;
};
