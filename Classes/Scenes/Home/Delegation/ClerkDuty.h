#pragma once
#include <vector>

#include "Data/Club/ManagerData.h"

using ClerkIds = std::vector<int>;

// The kind and the number of clerks that a service of the assistant needs.
struct ClerkDuty {
  size_t needed;
  int position;            // position that a clerk has during this duty
  bool ownPositionIsFree;  // whether clerks in this position are listed among the free ones, instead of after them
  bool (*suits)(const ClerkInstanceVo&);
  const char* wrongCountKey;

  bool isBusyElsewhere(const ClerkInstanceVo& clerk) const {
    return clerk.getCurPosition() > 0 && clerk.getCurPosition() != position;
  }
  // Returns copies of the suitable clerks. The chosen ones come first, those who are busy elsewhere last.
  std::vector<ClerkInstanceVo> candidates(const Dictionary<ClerkInstanceVo>& staff, const ClerkIds& chosen) const;
};

extern const ClerkDuty kDelegationDuty, kAdvertisingDuty, kFansDuty;
