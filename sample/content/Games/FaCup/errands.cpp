#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"FaCupGameLayer", "EveryDayLayer, icons>activityicon 1009, game 2, start"},
    {"FaResultPop", "EveryDayLayer, icons>activityicon 1009, game 2, start"},  // opens when the game's time is over
}};
static const sample::NoWay kNoWay{{"FaCupRankPop", "FaCupAwardPop"}, "the cup's screen has no button for them"};
