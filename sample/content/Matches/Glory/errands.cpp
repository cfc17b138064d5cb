/*
 * Gives the path to one glory pop, with stages 1 and 2 cleared and the club at 3, and names the
 * classes that have none.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"GloryNewRoadPop", "match001, modes>gr001, level_3/btn", "merge(club.glory, {at = 3, cleared = {1, 2}})"},
}};

static const sample::NoWay kFrame{{"GloryUnderWay"}, "only the sample's frame round a road that has begun"};
static const sample::NoWay kOldRoad{
    {"GloryLayer", "OldGloryUnderWay", "GloryGoForwardPop", "GloryNodeInfoPop", "GloryRoadPop", "GloryEndPop"},
    "the new glory road has taken the place of the old one"};
