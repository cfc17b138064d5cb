#pragma once
#include <array>

#include "Data/Lineup/TacticsAttInfoTwo.h"

// A tactic has twelve values. For each area of play these are the zones of the pitch, and three levels from 1 to 3.
namespace tactics {

enum Area { kAttack, kDefence, kOrganisation, kAreas };
using AreaValues = std::array<int, 4>;
using Values = std::array<AreaValues, kAreas>;

Values valuesOf(const TacticsAttInfoTwoVo& option);
TacticsAttInfoTwoVo optionOf(int type, const Values& values);

// The boxes of an area, which count from 1, set its first value. In attack and organisation the value has a bit for
// each ticked box; in defence it is the number of the last ticked box.
int boxCount(Area area);
bool isValid(Area area, int value);
bool isTicked(Area area, int value, int box);
bool isExcluded(Area area, int value, int box);  // whether another ticked box excludes this one
int afterTap(Area area, int value, int box);

}  // namespace tactics
