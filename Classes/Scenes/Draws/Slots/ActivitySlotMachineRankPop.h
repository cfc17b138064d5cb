#pragma once
#include "Model/Draws/Slots/ActivitySlotMachineModel.h"
#include "Scenes/Common/Pops/Pop.h"

class Widget;

// The ranking of the slot machine, with the prizes of the ranks and the club's own fruit points.
class ActivitySlotMachineRankPop : public Pop {
 public:
  explicit ActivitySlotMachineRankPop(const Ref<ActivitySlotMachineModel>& answer) : answer_(answer) {}
  bool init() override;

 private:
  void showRow(Widget& row, size_t index);

  Ref<ActivitySlotMachineModel> answer_;
  std::vector<Ref<BashenRankVo>> places_;
};
