#pragma once
#include <vector>

#include "Data/Club/ManagerData.h"

using ClerkIds = std::vector<int>;

// Whom a service of the assistant can employ.
struct ClerkDuty {
  size_t needed;
  int position;            // that a clerk holds meanwhile
  bool ownPositionIsFree;  // those who hold it are listed among the free ones, not after them
  bool (*suits)(const ClerkInstanceVo&);
  const char* wrongCountKey;

  bool isBusyElsewhere(const ClerkInstanceVo& clerk) const {
    return clerk.getCurPosition() > 0 && clerk.getCurPosition() != position;
  }
  // Copies of the suitable ones: the chosen first, those who are busy elsewhere last.
  std::vector<ClerkInstanceVo> candidates(const Dictionary<ClerkInstanceVo>& staff, const ClerkIds& chosen) const;
};

extern const ClerkDuty kDelegationDuty, kAdvertisingDuty, kFansDuty;
