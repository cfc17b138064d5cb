#pragma once
#include "Model/Draws/LuckyTree/LuckyTreeModel.h"
#include "engine/ui/widgets.h"

class ProgressBar;

// How full the bar of rewards is after so many draws, 0 to 100: an equal share for the way to each of them.
float luckyTreePercent(const Dictionary<LuckyTreePrizeVo>& rewards, int draws);

// The rewards for many draws, over their bar.
class LuckyTreeProgress : public Panel {
 public:
  LuckyTreeProgress();
  void show(const Dictionary<LuckyTreePrizeVo>& rewards, int draws);

  Call<LuckyTreePrizeVo&> onReward;

 private:
  void tapped(Widget* button);
  ProgressBar* bar_;
  Panel* rewards_;
};
