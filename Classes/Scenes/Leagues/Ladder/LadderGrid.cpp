/*
 * Works out the axes of a score history from its type, its number of matches and its lowest and
 * highest score.
 */
#include "Scenes/Leagues/Ladder/LadderGrid.h"

#include <algorithm>
#include <cmath>

std::optional<LadderGrid> LadderGrid::of(const LadderMatchLogVo& log) {
  constexpr int kMostRows = 100;
  if (log.getType() != LadderMatchLogVo::kPresent && log.getType() != LadderMatchLogVo::kOther) return {};
  const int columns = log.getType() == LadderMatchLogVo::kPresent ? 10 : 7;
  const int matches = static_cast<int>(log.matchListDic.count());
  // The matches less one, divided by the columns and rounded up: 25 matches on 10 columns have 24
  // gaps, so a column spans 3 matches.
  const int matchStep = std::max(1, (matches - 1 + columns - 1) / columns);

  const int least = log.getMinScore(), most = log.getMaxScore();
  const long long range = 1LL * most - least;
  const int step = range <= 1000 ? 200 : range <= 2000 ? 500 : 1000;
  const int low = static_cast<int>(std::floor(static_cast<float>(least) / step));
  const int high = static_cast<int>(std::ceil(static_cast<float>(most) / step));
  // The lowest score is above the first line, unless that line would be at 0.
  const int firstLine = least <= step ? 1 : least % step ? low : low - 1;
  // Scores from 1250 to 1730 have step 200, low 6 and high 9. The first line is 6, at 1200, and 5
  // rows put the top at 2000.
  const int rows = least <= step ? high - low + 1 : high - firstLine + 2;
  if (rows < 1 || rows > kMostRows) return {};
  return LadderGrid{columns, matchStep, rows, step, firstLine * step};
}
