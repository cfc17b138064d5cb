#pragma once
#include "Model/Collections/Achieve/AchieveModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class RankBoard;

// The clubs with the most achievement points.
class AchieveRankPop : public Pop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void infoCb(AchieveModel& model);
  void showRow(Widget& row, size_t index);

  Dictionary<AchieveRankVo> ranks_;
  RankBoard* list_ = nullptr;
  TextView* myRank_ = nullptr;
  Pending<AchieveModel> request_;
};

// A button in the middle of a screen's back bar that opens AchieveRankPop.
class AchieveRankButton : public Node {
 public:
  bool init() override;

 private:
  void rankBtnCallback() { Pop::show<AchieveRankPop>(); }
};
