/*
 * Pairs two screen names with comma-separated routes of steps that lead to them, and lists older
 * and plain screens for which a reason stands in place of a route.
 */
#include "sample/tour/errands.h"

// The first four rounds run from yjxr and next to result jieshu000. The fifth starts at
// kaishibisai, and cseg comes between it and the sixth.
static const sample::Errands kErrands{{
    {"NewHaomenResult",  // six matches of the day are left
     "match001, modes>gf001, "
     "yjxr, next, kaishibisai, tiaoguo000, result jieshu000, "
     "yjxr, next, kaishibisai, tiaoguo000, result jieshu000, "
     "yjxr, next, kaishibisai, tiaoguo000, result jieshu000, "
     "yjxr, next, kaishibisai, tiaoguo000, result jieshu000, "
     "kaishibisai, tiaoguo000, result jieshu000, cseg, kaishibisai, tiaoguo000, result jieshu000"},
    {"NewHaomenAwardPop", "match001, modes>gf001, claim", "club.haomen.status = 2"},
}};

static const sample::NoWay kOlderChallenge{
    {"MatchesHaomenLayer", "MatchesCountryLayer", "HaomenZhaomuPop", "HaomenAwardPop"},
    "the day of twelve clubs has taken the place of the elite leagues"};
static const sample::NoWay kPlainPages{{"NewMatchesHaomenPage", "NewMatchesHaomenMap", "NewMatchesHaomenResult"},
                                       "the match hub opens only the pages with events"};
