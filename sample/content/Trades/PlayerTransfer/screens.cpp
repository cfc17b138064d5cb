#include "Control/Doors.h"
#include "sample/world/screen.h"

namespace {

const Screen transferScreens[] = {
    {"transfer player", +[] { return makeScreen("ActivityTransferLayer", 5218); }},
    {"transfer relation", +[] { return makeScreen("ActivityTransferRelationLayer", 5255); }, sample::Account::Manager}};

}  // namespace
