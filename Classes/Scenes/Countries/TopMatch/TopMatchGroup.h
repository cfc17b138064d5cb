#pragma once
#include "Model/Countries/TopMatch/TopMatchRecords.h"
#include "Scenes/Countries/Shared/DayScoreChart.h"

// The club's scores in the preliminary, with the way to another group.
class TopMatchGroup : public DayScoreChart {
 public:
  TopMatchGroup();
  void setConfigData(const TopMatchMainVo& main);

 private:
  void exchangeGroupClick();
  int matchStatus_ = 0;
};
