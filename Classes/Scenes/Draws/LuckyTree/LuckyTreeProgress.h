#pragma once
#include "Model/Draws/LuckyTree/LuckyTreeModel.h"
#include "engine/ui/widgets.h"

class ProgressBar;

// Returns how full the bar of rewards is after a number of draws, in percent. Each reward takes an equal share of the
// bar.
float luckyTreePercent(const Dictionary<LuckyTreePrizeVo>& rewards, int draws);

// The rewards for numbers of draws, over a bar that shows the progress.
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
