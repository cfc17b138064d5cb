#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"QualifyingLineupLayer", "match001, qualifying1, match"},  // when the time is over, the server picks the players
    {"QualifyGetStarLayer", "match001, qualifying1, start, tiaoguo000, jieshu000",
     "merge(club.qualifyingMatch, {status = 3, mine = range(10030201, 10030211), theirs = range(10030301, 10030311)})"},
    {"QualifyingAniLayer", "match001, qualifying1", "club.qualifying.last = {grade = 5, level = 3, star = 1}"},
}};
