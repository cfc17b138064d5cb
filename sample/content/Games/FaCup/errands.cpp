#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"FaCupGameLayer", "EveryDayLayer, icons>activityicon 1009, game 2, start"},
}};
static const sample::NoWay kNoWay{{"FaCupRankPop", "FaCupAwardPop"}, "the cup's screen has no button for them"};
static const sample::NoWay kEnd{{"FaResultPop"}, "it comes when a game has been played to its end"};
