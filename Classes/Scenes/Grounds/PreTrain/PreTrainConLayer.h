#pragma once
#include "Net/Pending.h"
#include "Scenes/Grounds/PreTrain/PreTrainPage.h"
#include "Scenes/Grounds/PreTrain/PreTrainRules.h"

// The training items of one category. An open item leads to the choice of players, and then to the start of the
// training.
class PreTrainConLayer : public PreTrainPage {
 public:
  explicit PreTrainConLayer(int category) : category_(category) {}
  bool init() override;
  void onEnter() override;

 private:
  void onItems(PreTrainModel& model);
  void showItem(Widget& cell, size_t index);
  void chooseItem(size_t index);
  void onStartInfo(PreTrainModel& model);
  void chooseCallback(const pretrain::Ids& players);

  int category_, count_ = 0;
  int conId_ = 0;                    // the item tapped last
  Dictionary<PreTrainConVo> items_;  // by index
  PreTrainStartVo startVo_;
  RowList* list_ = nullptr;
  Pending<PreTrainModel> request_;
};
