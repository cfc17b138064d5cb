/*
 * Opens four pages for honour players by the names of their doors, so their classes need not be
 * known here.
 */
#include "Control/Doors.h"
#include "Scenes/CardInfo/CardDoors.h"
#include "sample/world/screen.h"

namespace {

Ref<Layer> honourHub() { return makeScreen("HorPlayerLayer"); }
Ref<Layer> honourList() { return makeScreen("HorPlayerListLayer"); }
Ref<Layer> honourSale() { return makeScreen("HorPlayerSellListLayer"); }
// Names just the two fields it sets; the others keep their defaults.
Ref<Layer> honourBind() { return makeScreen("HorPlayerBindLayer", PlayerWish{.id = 9100000001, .tab = 1}); }

const Screen screens[] = {{"honour hub", &honourHub},
                          {"honour list", &honourList},
                          {"honour sale", &honourSale},
                          {"honour bind", &honourBind}};

}  // namespace
