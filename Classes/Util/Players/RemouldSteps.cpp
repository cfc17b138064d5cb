/*
 * Derives from a level and a count how far the main remould steps have come, and which steps are
 * open. In open() the first loop has to run before the second, which judges predecessors by the
 * levels set there.
 */
#include "Util/Players/RemouldSteps.h"

namespace remouldSteps {

bool areComplete(const Steps& steps) {
  for (int position = 1; position <= kAll; ++position)
    if (const PlayerReformAddVo* step = steps.at(position); step && !isComplete(*step)) return false;
  return true;
}

void open(Steps& steps, int level, int count) {
  for (int position = 1; position <= kMain; ++position) {
    PlayerReformAddVo* step = steps.at(position);
    if (!step) continue;
    step->setOpenStatus(position <= std::max(level, 1));
    // Level 3 with count 2 fills steps 1 and 2, puts step 3 at 2 and leaves steps 4 to 6 at 0.
    step->setCurLevel(level <= 0 || position > level ? 0 : position < level ? step->getMaxLevel() : count);
  }
  for (int position = 1; position <= kAll; ++position) {
    PlayerReformAddVo* step = steps.at(position);
    const PlayerReformAddVo* before = step ? steps.at(step->getPreId()) : nullptr;
    if (before) step->setOpenStatus(before->getOpenStatus() && isComplete(*before));
  }
}

}  // namespace remouldSteps
