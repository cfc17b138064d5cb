#pragma once
#include "Model/Countries/TopMatch/TopMatchRecords.h"
#include "Scenes/Countries/Shared/DayScoreChart.h"

// A chart of the club's scores in the preliminary.
class TopMatchGroup : public DayScoreChart {
 public:
  TopMatchGroup();
  void setConfigData(const TopMatchMainVo& main);
};
