#include "Scenes/Clans/ClanCompetition/ClanScoreBoard.h"

#include <algorithm>
#include <cmath>

double scoreBarFill(int score, const Dictionary<ClanStageVo>& stages) {
  int least = 10000, most = 0;
  for (auto [key, stage] : stages) {
    least = std::min(least, stage.getTopScore());
    most = std::max(most, stage.getTopScore());
  }
  const double low = least > 0 ? least - 1 : least, high = most > 0 ? most - 1 : most;
  const double span = (high - low) / 0.8;
  if (span <= 0) return 0;
  return std::clamp((score - std::trunc(low - span / 10)) / span * 100, 0.0, 100.0);
}

void showScoreBoard(Widget& board, int score, const Dictionary<ClanStageVo>& stages) {
  constexpr double kBarHeight = 240;
  int tag = 0;
  for (auto [key, stage] : stages) {
    Widget* mark = board.widgetByTag(++tag);
    if (!mark) break;
    mark->get<TextView>("num")->setText(std::max(stage.getTopScore(), 1) - 1);
    mark->get<TextView>("desc")->setText(stage.getName());
  }
  const double fill = scoreBarFill(score, stages);
  board.get<LoadingBar>("pro")->setPercent(static_cast<float>(std::trunc(fill)));
  auto* label = board.get<TextView>("score");
  label->setText(score);
  label->setY(static_cast<float>(fill * kBarHeight / 100));
}
