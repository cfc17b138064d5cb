#pragma once
#include "Scenes/Countries/BestWorldCup/BwcPhasePage.h"

class CommonTabItem;
class PageView;

// The groups: the club's standing, with the score history of each of two parts of the season.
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
