#pragma once
#include <optional>

#include "Model/Leagues/Ladder/LadderRecords.h"

// The axes of a score history.
struct LadderGrid {
  static constexpr double kWidth = 470, kHeight = 525;
  static std::optional<LadderGrid> of(const LadderMatchLogVo& log);  // nullopt for a history that can't be drawn

  int columns, matchStep;
  int rows, scoreStep;
  int base;  // the score on the first line, one row above the bottom

  long long top() const { return base + 1LL * scoreStep * (rows - 1); }
  bool hasLineAt(long long score) const { return (score - base) % scoreStep == 0; }
  float x(long long match) const { return static_cast<float>(kWidth / columns / matchStep * match); }
  float y(long long score) const {
    return static_cast<float>((score - base) * kHeight / rows / scoreStep + kHeight / rows);
  }
};
