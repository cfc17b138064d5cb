#pragma once
#include "Model/Leagues/Ladder/MatchedLadderModel.h"
#include "engine/ui/scroll.h"

class CommonTabItem;
class CommonTimer;

// The player's standing in a running season, with the pages of its score histories.
class LadderBoard : public Widget {
 public:
  // "page" outlasts the board: the one that was turned to. "timer" gets its place here.
  LadderBoard(const MatchedLadderModel& season, int& page, const Ref<CommonTimer>& timer);

 private:
  void addPage(const LadderMatchLogVo& log, const MatchedLadderModel& season);
  void pageScrollCallback();
  void showLog(const LadderMatchLogVo& log, const char* title);

  Dictionary<LadderMatchLogVo> logs_;
  int& page_;
  Widget* panel_;
  PageView* pages_;
  CommonTabItem* dots_ = nullptr;
};
