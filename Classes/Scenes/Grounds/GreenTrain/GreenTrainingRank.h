#pragma once
#include "Model/Grounds/GreenTrain/GreenTrainModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/ListPop.h"

// The ranking of the clubs by their progress against a boss.
class GreenTrainingRank : public ListPop {
 public:
  explicit GreenTrainingRank(int boss) : boss_(boss) {}
  bool init() override;
  void onEnter() override;

 private:
  void onRankCb(GreenTrainModel& model);
  void showRow(Widget& row, size_t index);

  int boss_;
  std::vector<Ref<GreenTrainRankVo>> ranks_;
  Pending<GreenTrainModel> request_;
};
