/*
 * Counts down the production of one facility against the caller's clock, and prices the time that
 * is left.
 */
#include "Scenes/Facility/FacilityItem.h"

FacilityItem::FacilityItem(const InfimaryPkgVo& facility, const Rate& speedUp, long long now)
    : InfimaryPkgVo(facility), rate(speedUp) {
  // An empty finishTime means that nothing is running, and tick() then does nothing.
  if (getFacStatus() != kLocked && getMakeTime() > 0) finishTime = now + getMakeTime();
}

void FacilityItem::startRun(long long seconds, long long now) {
  setFacStatus(kProducing);
  setMakeTime(seconds);
  finishTime = now + seconds;
}

bool FacilityItem::tick(long long now) {
  if (!finishTime) return false;
  setMakeTime(*finishTime - now);
  // At exactly 0 seconds the run still counts as going; it ends on the first tick after that.
  if (getMakeTime() >= 0) return false;
  finishTime.reset();
  if (++mCurNum < getMaxNum()) startRun(getMakePropTime(), now);
  // Must follow startRun(), which sets kProducing: finished goods show as ready even while the
  // next run counts down.
  setFacStatus(kReady);
  return true;
}

// Rounds up to whole units of time: 61 seconds at 60 a unit cost (61 + 59) / 60 = 2 times the
// diamonds.
long long FacilityItem::price() const { return rate.diamonds * ((getMakeTime() + rate.seconds - 1) / rate.seconds); }
