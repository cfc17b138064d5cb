#pragma once
#include "Data/Records/PlayerReformAddVo.h"

// Shared by the remould and the senior remould: six main steps, one after the other, and six side steps.
namespace remouldSteps {

using Steps = Dictionary<PlayerReformAddVo>;
inline constexpr int kMain = 6, kAll = 12;

inline bool isComplete(const PlayerReformAddVo& step) { return step.getCurLevel() >= step.getMaxLevel(); }
bool areComplete(const Steps& steps);

// Opens the main steps that the player has reached, and then all steps whose predecessor is complete.
void open(Steps& steps, int level, int count);

// Calls take(step) for each complete side step that changes the player in the way "kind".
template <class F>
void eachChange(const Steps& steps, int kind, F&& take) {
  constexpr int kChange = 2;
  for (int position = kMain + 1; position <= kAll; ++position)
    if (const PlayerReformAddVo* step = steps.at(position))
      if (step->getType() == kChange && step->getMinType() == kind && isComplete(*step)) take(*step);
}

}  // namespace remouldSteps
