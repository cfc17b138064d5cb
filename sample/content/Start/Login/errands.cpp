/*
 * States why the tour has no errand for two account pops, the filing and the store's cover.
 */
#include "sample/tour/errands.h"

static const sample::NoWay kGuests{{"TouristBindPop", "TransitionPop"},
                                   "only the official edition has accounts of its own"};
static const sample::NoWay kFiling{{"IpcInfoPop"}, "the link of the filing opens a web page"};
static const sample::NoWay kCover{{"QihooCoverScene"},
                                  "it waits for the store's login, which the desktop grants at once"};
