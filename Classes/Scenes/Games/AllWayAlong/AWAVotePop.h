#pragma once
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Games/AllWayAlong/AWAPop.h"

// The candidates of a contest. The selected one gets one vote or five.
class AWAVotePop : public AWAPop {
 public:
  explicit AWAVotePop(int brandId) : brandId_(brandId) {}
  bool init() override;
  void onEnter() override;

 private:
  void enterCb(AllWayAlongModel& model);
  void showLine(Widget& line, size_t index);
  void updateItem(Widget& slot, int place);
  void headBtnCallback(Widget* slot);
  void voteBtnCallback(Widget* button);
  void onVoteCb(AllWayAlongModel& model);
  void showSeals(int seals);

  const int brandId_;
  std::string reqTime_;
  int sealNum_ = 0, perSealNum_ = 3;
  Dictionary<VoteVo> candidates_;
  int selected_ = -1;  // index of the selected candidate; -1: none
  Ref<VoteVo> sent_;
  int tickets_ = 0;
  MixedRowList* list_ = nullptr;
};
