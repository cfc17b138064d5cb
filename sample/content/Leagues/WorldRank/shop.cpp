/*
 * Registers the world rank shop, made by its class name inside a hub.
 */
#include "Control/Hubs.h"
#include "sample/world/screen.h"

namespace {

const Screen rankShopScreen{"world rank shop", +[] { return makeInHub("WorldRankStore"); }};

}  // namespace
