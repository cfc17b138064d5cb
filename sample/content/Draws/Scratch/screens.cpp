/*
 * Names the scratch card page and its two popups as screens.
 */
#include "Control/Doors.h"
#include "Scenes/Draws/Scratch/ScratchPops.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// The page and both popups carry the same number, 5282, so a change of activity has to reach the
// three helpers together.
Ref<Layer> scratchCards() { return makeScreen("ActivityScratchLayer", 5282); }
void openScratchPrizes() { Pop::show<ActivityScratchAwardPop>(5282); }
void openScratchTasks() { Pop::show<ActivityScratchTaskPop>(5282); }

const Screen scratchScreens[] = {{"draw scratch cards", &scratchCards},
                                 {"draw scratch prizes", &over<openScratchPrizes>},
                                 {"draw scratch tasks", &over<openScratchTasks>}};

}  // namespace
