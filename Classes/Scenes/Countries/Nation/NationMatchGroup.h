#pragma once
#include "Model/Countries/Nation/NationRecords.h"
#include "Scenes/Countries/Shared/DayScoreChart.h"

// The club's scores in the qualifying, with the way to another country.
class NationMatchGroup : public DayScoreChart {
 public:
  NationMatchGroup();
  void setConfigData(const NationMainVo& main);

 private:
  void exchangeGroupClick();
  int matchStatus_ = 0;
};
