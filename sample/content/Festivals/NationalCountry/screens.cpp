#include "Control/Doors.h"
#include "sample/world/screen.h"

static const Screen kNationShop{"nation country shop", +[] { return makeScreen("NationCountryStoreLayer", 26); }};
