/*
 * Lists one screen, made by name with the number 5308.
 */
#include "Control/Doors.h"
#include "sample/world/screen.h"

static const Screen kWriteLegend[] = {{"write legend", +[] { return makeScreen("WriteLegendLayer", 5308); }}};
