/*
 * Lists two tour screens, each built by makeScreen from a name and a number.
 */
#include "Control/Doors.h"
#include "sample/world/screen.h"

// The unary plus turns a captureless lambda into a plain function pointer.
static const Screen tourScreens[] = {{"trophy tour europe", +[] { return makeScreen("EuroTrouLayer214", 5814); }},
                                     {"trophy tour america", +[] { return makeScreen("EuroTrouLayer215", 5815); }}};
