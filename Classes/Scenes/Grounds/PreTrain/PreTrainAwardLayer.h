#pragma once
#include "Model/Grounds/PreTrain/PreTrainModel.h"
#include "Net/Pending.h"
#include "Scenes/Grounds/PreTrain/PreTrainPage.h"

// Bonuses that regular training earns. The player has to activate them.
class PreTrainAwardLayer : public PreTrainPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onAwards(PreTrainModel& model);
  void showAward(Widget& cell, size_t index);
  void activate(size_t index);

  Dictionary<PreTrainAwardVo> awards_;  // by index
  RowList* list_ = nullptr;
  Pending<PreTrainModel> request_;
};
