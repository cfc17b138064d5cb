#pragma once
#include "Model/Grounds/PreTrain/PreTrainModel.h"
#include "Net/Pending.h"
#include "Scenes/Grounds/PreTrain/PreTrainPage.h"

// The gains that steady training earns, to be activated.
class PreTrainAwardLayer : public PreTrainPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onAwards(PreTrainModel& model);
  void showAward(Widget& cell, size_t index);
  void activate(size_t index);

  Dictionary<PreTrainAwardVo> awards_;  // by place
  RowList* list_ = nullptr;
  Pending<PreTrainModel> request_;
};
