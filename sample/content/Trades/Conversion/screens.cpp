/*
 * Lists one screen, made by name with the number 5246.
 */
#include "Control/Doors.h"
#include "sample/world/screen.h"

static const Screen kConversion[] = {{"surprise conversion", +[] { return makeScreen("SurpriseConvertLayer", 5246); }}};
