#pragma once
#include "Model/Festivals/Lantern/ActivityValentineDayModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// The prizes of each batch of lanterns. Those that the club has received are ticked.
class ValentineDayAwardPop : public Pop {
 public:
  static ValentineDayAwardPop* show(int activityId);
  bool init() override;

 private:
  void requestEnterCb(ActivityValentineDayModle& model);
  void showBatch(Widget& row, size_t index);

  std::vector<std::vector<Ref<ValentineDayAwardVo>>> batches_;
  Sprite* inner_ = nullptr;  // board with the list
  Pending<ActivityValentineDayModle> model_;
};
