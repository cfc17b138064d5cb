/*
 * Counts a facility's run down on the game clock. The constructor or startRun() fixes the finish
 * time, and tick() derives the seconds left from it and books the goods of ended runs.
 */
#include "Scenes/Grounds/Facility/FacilityItem.h"

#include <algorithm>
#include <utility>

FacilityItem::FacilityItem(const InfimaryPkgVo& facility, const Rate& speedUp, long long now)
    : InfimaryPkgVo(facility), rate(speedUp) {
  if (getFacStatus() != kLocked && getMakeTime() > 0) finishTime = now + getMakeTime();
}

void FacilityItem::startRun(long long seconds, long long now) {
  setFacStatus(kProducing);
  setMakeTime(seconds);
  finishTime = now + seconds;
}

bool FacilityItem::tick(long long now) {
  if (!finishTime) return false;
  // A run with exactly 0 seconds left is still counted; it ends once the rest is negative.
  setMakeTime(*finishTime - now);
  if (getMakeTime() >= 0) return false;
  // While the app was in the background, several runs may have ended, each followed at once by the next.
  const long long overdue = now - *std::exchange(finishTime, std::nullopt), run = std::max(1LL, getMakePropTime());
  const long long room = std::max(1LL, static_cast<long long>(getMaxNum()) - getCurNum());
  // With runs of 3600 seconds and 7500 overdue, 1 + 2 goods are added and the next run has 3600 -
  // 300 = 3300 seconds left. "room" stops the count at the maximum, where no new run starts.
  mCurNum += static_cast<int>(std::min(1 + overdue / run, room));
  if (getCurNum() < getMaxNum()) startRun(run - overdue % run, now);
  // Comes after startRun(), which sets the status to producing: finished goods can be claimed
  // while the next run counts.
  setFacStatus(kReady);
  return true;
}

// Rounds up to started spans: 3601 seconds at 3600 per span cost two spans.
long long FacilityItem::price() const { return rate.diamonds * ((getMakeTime() + rate.seconds - 1) / rate.seconds); }
