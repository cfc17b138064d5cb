/*
 * Lists both recall screens, made by name with the numbers 5250 and 5251.
 */
#include "Control/Doors.h"
#include "sample/world/screen.h"

namespace {

const Screen recallScreens[] = {{"recall call", +[] { return makeScreen("ActivityPlayerCallLayer", 5250); }},
                                {"recall back", +[] { return makeScreen("ActivityPlayerBackLayer", 5251); }}};

}  // namespace
