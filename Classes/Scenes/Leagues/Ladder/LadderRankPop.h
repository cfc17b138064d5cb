#pragma once
#include "Model/Leagues/Ladder/MatchedLadderModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class RowList;

// The ranking of the ladder. The pop is a child of the screen that opens it, so that it stays while the awards are
// shown above.
class LadderRankPop : public Pop {
 public:
  static void show(Node* screen) { over(screen ? screen : stage::running(), make<LadderRankPop>(), 1000); }
  bool init() override;
  void onEnter() override;

 private:
  void onRankCb(MatchedLadderModel& model);
  void showRow(Widget& row, size_t index);
  void openAwards();

  Dictionary<LadderRankVo> ranks_;
  bool loaded_ = false;
  RowList* rows_ = nullptr;
  Widget* myRank_ = nullptr;
  Pending<MatchedLadderModel> request_;
};
