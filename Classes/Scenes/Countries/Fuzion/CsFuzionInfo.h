#pragma once
#include <deque>
#include <set>

#include "Model/Countries/Fuzion/CsFuzionModel.h"
#include "engine/ui/scroll.h"

// Shows which clubs have come into a room, and then the seconds until its matches begin. At the end it posts
// "CsFuzionMatchPop".
class CsFuzionWaitInfo : public Widget {
 public:
  CsFuzionWaitInfo();
  void onExit() override;
  void updateInfo(const Dictionary<CseuWaitVo>& before, const Dictionary<CseuWaitVo>& now);
  void updateTime(int seconds);

 private:
  void updateTimer();
  void addLine(int key, const std::string& text, Color color);

  ListView* list_;
  std::set<int> lines_;  // keys of the lines that are shown; a line of the countdown has its seconds as key
  int secondsLeft_ = 0;
};

// Shows one after the other which clubs have inspired their team.
class CsFuzionInspireInfo : public Widget {
 public:
  void onEnter() override;
  void onExit() override;
  void addInfo(const Dictionary<CseuWaitVo>& clubs);

 private:
  void updateTimer();
  std::deque<Ref<CseuWaitVo>> queue_;
};

// The table of a group of four.
class CsFuzionGroupItem : public Widget {
 public:
  CsFuzionGroupItem();
  void setType(int group);
  void updateInfo(const Dictionary<CseuMatchRankVo>& rows);  // by rank, from 1

 private:
  Widget* card_;
};
