#pragma once
#include "Scenes/Countries/Shared/CupPreviewPop.h"

struct TopMatchPreviewPop {
  enum Stage { Group = 1, KnockOut = 2, Final = 3 };
  static CupPreviewPop* show(const MatchPreViewVo& preview, const TopMatchMatchVo& match, int stage, int group = 0);
};

// Returns a match's number in its group, 1 to 6. Each round has two matches.
inline int numberInGroup(const TopMatchMatchVo& match) { return match.getMatchNumber() + 2 * match.getMatchType() - 2; }
