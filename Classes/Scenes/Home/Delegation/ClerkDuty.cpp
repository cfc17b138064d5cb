/*
 * Defines which clerks suit each duty and sorts them for the selection list. Each duty is a
 * constant with its own test function, and candidates applies that test before ranking the
 * remaining clerks by their present position.
 */
#include "Scenes/Home/Delegation/ClerkDuty.h"

#include <algorithm>

namespace {

constexpr int kDelegatePosition = 100, kSpecialistPosition = 101;

bool isSpecialist(const ClerkInstanceVo& clerk, int type, std::initializer_list<int> addTypes) {
  return clerk.getType() == type && std::ranges::count(addTypes, clerk.getAddType()) > 0;
}
bool anyClerk(const ClerkInstanceVo&) { return true; }
bool knowsAdvertising(const ClerkInstanceVo& clerk) { return isSpecialist(clerk, 8, {400, 500, 600}); }
bool knowsFans(const ClerkInstanceVo& clerk) { return isSpecialist(clerk, 9, {0, 100, 200}); }

}  // namespace

const ClerkDuty kDelegationDuty{2, kDelegatePosition, false, &anyClerk, "del_clerk_tip3"};
// Both specialist duties share position 101, but their tests require different types, 8 and 9, so
// no clerk can appear in both lists.
const ClerkDuty kAdvertisingDuty{1, kSpecialistPosition, true, &knowsAdvertising, "ad_clerk_tip1"};
const ClerkDuty kFansDuty{1, kSpecialistPosition, true, &knowsFans, "ad_clerk_tip1"};

std::vector<ClerkInstanceVo> ClerkDuty::candidates(const Dictionary<ClerkInstanceVo>& staff,
                                                   const ClerkIds& chosen) const {
  // The order of the names is the order in the list, since the sort compares these values.
  enum Group { kChosen, kFree, kOnThisDuty, kElsewhere };
  std::vector<ClerkInstanceVo> clerks;
  for (auto [id, clerk] : staff)
    if (suits(clerk)) clerks.push_back(clerk);
  // A stable sort keeps the order of the staff within a group.
  std::ranges::stable_sort(clerks, {}, [&](const ClerkInstanceVo& clerk) {
    // Checked first, so a chosen clerk stays on top whatever the position.
    if (std::ranges::count(chosen, clerk.getClerkId()) > 0) return kChosen;
    if (isBusyElsewhere(clerk)) return kElsewhere;
    // For delegation, position 0 is free, 100 is on this duty and 101 was already sorted out as
    // elsewhere.
    return clerk.getCurPosition() == position && !ownPositionIsFree ? kOnThisDuty : kFree;
  });
  return clerks;
}
