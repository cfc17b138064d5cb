#pragma once
#include "Model/Home/Daily/ActivityActiveModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Goods/AwardPop.h"

// The content of a chest that activity points open. When it has been claimed, "ActiveAwardGet" is posted with the
// chest's id.
class ActiveAwardPop : public AwardPop {
 public:
  static void show(const ActiveAwardVo& chest, int activityId) { Pop::show<ActiveAwardPop>(chest, activityId); }
  ActiveAwardPop(const ActiveAwardVo& chest, int activityId);

 private:
  void take() override;
  void onLingquCb(ActivityActiveModel& model);

  int activityId_, id_;
  Pending<ActivityActiveModel> model_;
};
