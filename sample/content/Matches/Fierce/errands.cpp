/*
 * Names four fierce challenge classes that no path leads to.
 */
#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{{"FierceLayer", "FierceMatchLayer", "FierceAddPlayerLayer", "FierceAwardPop"},
                                  "no hub offers the fierce challenge"};
