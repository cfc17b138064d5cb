/*
 * Lists the same layer twice, the second time with the Manager account.
 */
#include "Control/Doors.h"
#include "sample/world/screen.h"

static const Screen kZoruv[] = {
    {"zoruv", +[] { return makeScreen("ZoruvLayer", 5303); }},
    {"zoruv first stage", +[] { return makeScreen("ZoruvLayer", 5303); }, sample::Account::Manager},
};
