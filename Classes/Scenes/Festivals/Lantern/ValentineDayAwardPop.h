#pragma once
#include "Model/Festivals/Lantern/ActivityValentineDayModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// What each batch of lanterns may bring, with a tick on what was received.
class ValentineDayAwardPop : public Pop {
 public:
  static ValentineDayAwardPop* show(int activityId);
  bool init() override;

 private:
  void requestEnterCb(ActivityValentineDayModle& model);
  void showBatch(Widget& row, size_t index);

  std::vector<std::vector<Ref<ValentineDayAwardVo>>> batches_;
  Sprite* inner_ = nullptr;  // the board of the list
  Pending<ActivityValentineDayModle> model_;
};
