#pragma once
#include "Scenes/Countries/Shared/CupPreviewPop.h"

// The preview of a match in a group, or in the knock-out.
struct NationPreviewPop {
  enum Kind { Group = 1, SemiFinal = 2, Final = 3 };
  static CupPreviewPop* show(const MatchPreViewVo& preview, const NationMatchVo& match, int kind, int tier = 0,
                             int group = 0);
};
