#pragma once
#include "Model/Grounds/Facility/FacilityModel.h"

// A facility in the list. The phone counts its run on from the server's last response.
struct FacilityItem : InfimaryPkgVo {
  struct Rate {
    int diamonds = 0;
    int seconds = 3600;  // each started span of this length costs "diamonds"
  };

  FacilityItem(const InfimaryPkgVo& facility, const Rate& speedUp, long long now);
  void startRun(long long seconds, long long now);  // "seconds": until the run ends
  bool tick(long long now);                         // returns whether a run has ended
  long long price() const;                          // diamonds for finishing the run at once

  Rate rate;
  std::optional<long long> finishTime;  // on the game clock; empty: no run is counted
};
