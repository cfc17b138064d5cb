#pragma once
#include "Model/Countries/Nation/NationRecords.h"
#include "Scenes/Countries/Shared/DayScoreChart.h"

// A chart of the club's scores in the qualifying.
class NationMatchGroup : public DayScoreChart {
 public:
  NationMatchGroup();
  void setConfigData(const NationMainVo& main);
};
