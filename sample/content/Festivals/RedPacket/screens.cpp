/*
 * Registers three sample screens: two are built by name and number through makeScreen, the third
 * by constructing its class directly.
 */
#include "Control/Doors.h"
#include "Scenes/Festivals/RedPacket/ActivityRedPackage.h"
#include "sample/world/screen.h"

namespace {

Ref<Layer> redRebate() { return makeScreen("ActivityRedRebateLayer", 5241); }
Ref<Layer> newYearPackets() { return makeScreen("ActivityNewYearHbLayer", 5244); }
Ref<Layer> redPackage() { return make<ActivityRedPackage>(); }

const Screen packetScreens[] = {
    {"packet rebate", &redRebate}, {"packet new year", &newYearPackets}, {"packet that is large", &redPackage}};

}  // namespace
