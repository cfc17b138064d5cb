#pragma once
#include "Scenes/Games/AllWayAlong/AWAPop.h"
#include "engine/ui/rows.h"

// The club's own votes, contest by contest.
class AWAMyVotePop : public AWAPop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void enterCb(AllWayAlongModel& model);
  void updateListView();
  void showVote(Widget& row, size_t index);
  void selectBtnCallback(Widget* button);

  Dictionary<Dictionary<MyVoteVo>> myVotes_;
  int selectIdx_ = 1;  // id of a contest
  RowList* list_ = nullptr;
};
