/*
 * Gives three classes a route and lists two with no way to them, with the reason. The result pop's
 * route is that of the first game with a start step added.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"ActivityHitVolesLayer", "EveryDayLayer, icons>activityicon 1009, game 0"},
    {"ActivitySuyaLayer", "EveryDayLayer, icons>activityicon 1009, game 1"},
    {"LegendGamePop", "EveryDayLayer, icons>activityicon 1009, game 0, start"},  // opens when the game's time is over
}};

static const sample::NoWay kNoWay{{"LegendGameRankLayer", "SuyaPop"},
                                  "the games show their newer ranking, and win points in place of goods"};
