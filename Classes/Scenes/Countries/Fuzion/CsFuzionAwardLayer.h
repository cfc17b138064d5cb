#pragma once
#include "Model/Countries/Fuzion/CsFuzionModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/PrizeList.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The awards for the ranks of the fuzion, in a list for each kind of room.
class CsFuzionAwardLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void awardInfoCb(CsFuzionModel& model);
  void awardCheckTouchCallback(Widget* tab, CheckBox::Event event);
  void setSelectCheckByTag(int tag);

  static constexpr int kLists = 4;
  Pending<CsFuzionModel> request_;
  Dictionary<Dictionary<CsfuAwardVo>> awards_;
  CheckBox* tabs_[kLists] = {};
  int shown_ = 1;
  PrizeList* list_ = nullptr;
};
