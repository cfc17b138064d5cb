#pragma once
#include "Model/Home/Growth/GuideModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class ListView;

// The growth guide: goals with their rewards, for teams that are still small.
class GuidePop : public Pop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void take(const GuideModel& model);
  void taskCb(GuideModel& model);
  void awardCb(GuideModel& model);
  void updateData();
  void addTask(const GuideTaskVo& task);
  void jumoToWithType(Widget* button);
  void requestAward(Widget* button);
  void helpCallback();

  Dictionary<GuideTaskVo> tasks_;
  ListView* list_ = nullptr;
  Pending<GuideModel> model_;
};
