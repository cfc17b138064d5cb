#pragma once
#include <deque>
#include <set>

#include "Model/Countries/Fuzion/CsFuzionModel.h"
#include "engine/ui/scroll.h"

// What happens while a room fills: who has come, then the seconds until it begins. At the end it posts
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
  std::set<int> lines_;  // those that stand there; the seconds have their own number
  int left_ = 0;
};

// Names who has inspired his team, one after the other.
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
  void updateInfo(const Dictionary<CseuMatchRankVo>& rows);  // from 1

 private:
  Widget* card_;
};
