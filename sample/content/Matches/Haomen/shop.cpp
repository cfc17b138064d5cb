/*
 * Declares the elite club shop, which makeInHub builds from its name.
 */
#include "Control/Hubs.h"
#include "sample/world/screen.h"

namespace {

const Screen haomenShopScreen{"elite club shop", +[] { return makeInHub("NewMatchesHaomenStore"); }};

}  // namespace
