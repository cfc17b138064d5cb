/*
 * Names the lantern page and its awards popup as screens; both must carry the same number, 5673.
 */
#include "Control/Doors.h"
#include "Scenes/Festivals/Lantern/ValentineDayAwardPop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

static void openLanternAwards() { ValentineDayAwardPop::show(5673); }

static const Screen lanternScreens[] = {{"lanterns", +[] { return makeScreen("ValentineDayLayer", 5673); }},
                                        {"lantern awards", &over<openLanternAwards>}};
