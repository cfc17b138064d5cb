#pragma once
#include "Model/Leagues/Ladder/MatchedLadderModel.h"
#include "engine/ui/scroll.h"

class CommonTabItem;
class CommonTimer;

// The player's rank and score in a running season, with pages for the histories of the scores.
class LadderBoard : public Widget {
 public:
  // "page" keeps the number of the current page when the board is replaced. "timer" is added to the board.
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
