#pragma once
#include "Scenes/Common/Pages/PageTarget.h"
#include "Scenes/Countries/BestWorldCup/BwcPhasePage.h"

// The knock-out: two areas with eight clubs each.
class BwcBracketPage : public BwcPhasePage {
 public:
  explicit BwcBracketPage(BestWorldCupLayer& cup);
  void show(const BWCMainInfoVo& info) override;

 private:
  void addArea(const Dictionary<BWCMatchVo>& matches);
  void showMatch(Widget& bracket, const BWCMatchVo& match);
  void matchPageScrollCallback();
  void matchArrowBtnCallback(Widget* arrow);
  void matchInfoCallback(Widget* icon);

  BWCMainInfoVo info_;
  PageView* areas_;
  PageTarget heading_;
  int area_ = 1;  // number of the shown area, 1 or 2
};
