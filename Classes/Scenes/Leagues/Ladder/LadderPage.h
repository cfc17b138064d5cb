#pragma once
#include "Scenes/Leagues/Ladder/LadderGrid.h"
#include "engine/ui/widgets.h"

class ScoreChart;

// A history of scores as a chart, and beside it the player's tier and those next to it.
class LadderPage : public Panel {
 public:
  bool init() override;
  void setConfigData(const LadderMatchLogVo& log);
  void setLevelData(int score, const Dictionary<LadderRankListVo>& tiers);  // has to be called after setConfigData()

 private:
  enum Bar { Above = 1, Own, Below };
  void addAxes();
  void addMark(long long score);
  void addScoreLine(Vec dot);
  void showTier(int score, const LadderRankListVo& tier);
  void showBar(Bar bar, const LadderRankListVo& tier, float scale, long long middle);

  std::optional<LadderGrid> grid_;
  Widget *matchAxis_ = nullptr, *scoreAxis_ = nullptr, *area_ = nullptr, *tiers_ = nullptr;
  ScoreChart* chart_ = nullptr;
};
