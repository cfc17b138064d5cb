/*
 * Wraps the shared CupPreviewPop in one static call that needs no instance.
 */
#pragma once
#include "Model/Countries/BestWorldCup/BestWorldCupRecords.h"
#include "Scenes/Countries/Shared/CupPreviewPop.h"

struct BestWorldCupPreviewPop {
  static CupPreviewPop* show(const MatchPreViewVo& preview, const BWCMatchVo& match, int competeStatus);
};
