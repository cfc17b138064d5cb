#pragma once
#include "Model/Grounds/Facility/FacilityModel.h"

// A facility as its row shows it, with the run counted on from the server's last word.
struct FacilityItem : InfimaryPkgVo {
  struct Rate {
    int diamonds = 0;
    int seconds = 3600;  // each started span of this length costs them
  };

  FacilityItem(const InfimaryPkgVo& facility, const Rate& speedUp, long long now);
  void startRun(long long seconds, long long now);  // as an answer tells it
  bool tick(long long now);                         // true: a run has ended
  long long price() const;                          // of a speed-up

  Rate rate;
  std::optional<long long> finishTime;  // on the game clock; none: no run is counted
};
