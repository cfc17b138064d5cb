#pragma once
#include "Model/Draws/Snatch/ActivitySnatchModel.h"
#include "Scenes/Common/Pops/Pop.h"

// The shares of some goods that were sold: all of them with their buyers, or only the player's own.
class ActivitySnatchPop : public Pop {
 public:
  using Records = ActivitySnatchModel::Records;
  static ActivitySnatchPop* show(Node* screen, const Dictionary<ActivitySnatchRecordVo>& records, Records kind) {
    return overScreen(screen, make<ActivitySnatchPop>(records, kind));
  }
  ActivitySnatchPop(const Dictionary<ActivitySnatchRecordVo>& records, Records kind) : records_(records), kind_(kind) {}
  bool init() override;

 private:
  void showRecord(Widget& row, size_t index);

  Dictionary<ActivitySnatchRecordVo> records_;
  Records kind_;
};
