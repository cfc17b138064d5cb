#pragma once
#include "Model/Countries/TopMatch/TopMatchRecords.h"
#include "Scenes/Countries/Shared/DayScoreChart.h"

// The club's scores in the preliminary.
class TopMatchGroup : public DayScoreChart {
 public:
  TopMatchGroup();
  void setConfigData(const TopMatchMainVo& main);
};
