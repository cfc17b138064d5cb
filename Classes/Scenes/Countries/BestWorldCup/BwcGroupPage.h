#pragma once
#include "Scenes/Countries/BestWorldCup/BwcPhasePage.h"

class CommonTabItem;
class PageView;

// The group phase: the club's state, and a chart of its scores for each of the two parts of the season.
class BwcGroupPage : public BwcPhasePage {
 public:
  explicit BwcGroupPage(BestWorldCupLayer& cup);
  void show(const BWCMainInfoVo& info) override;

 private:
  void updateTopScore(const BWCMainInfoVo& info);
  void addLadder(const LadderMatchLogVo& log, const Dictionary<LadderRankListVo>& tiers);
  void pageScrollCallback();
  void matchTapped() { cup().matchCallback(); }
  void changeTapped() { cup().changeCallback(); }

  PageView* ladders_;
  CommonTabItem* dots_;
};
