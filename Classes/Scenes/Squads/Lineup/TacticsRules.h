#pragma once
#include <array>

#include "Data/Lineup/TacticsAttInfoTwo.h"

// A tactic is twelve values: for each area of play where it happens, and three levels from 1 to 3.
namespace tactics {

enum Area { kAttack, kDefence, kOrganisation, kAreas };
using AreaValues = std::array<int, 4>;
using Values = std::array<AreaValues, kAreas>;

Values valuesOf(const TacticsAttInfoTwoVo& option);
TacticsAttInfoTwoVo optionOf(int type, const Values& values);

// The first value of an area is set by its boxes, which count from 1. In attack and organisation it has a bit for each;
// in defence it is the last of the boxes that are ticked.
int boxCount(Area area);
bool isValid(Area area, int value);
bool isTicked(Area area, int value, int box);
bool isExcluded(Area area, int value, int box);  // by another box
int afterTap(Area area, int value, int box);

}  // namespace tactics
