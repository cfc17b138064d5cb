/*
 * Gives the paths to two layers, both with the club's league level set to 5, and names one pop
 * that no path reaches.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"MatchYeyuLianSaiHomeLayer", "cup001, league", "club.league.level = 5"},
    {"MatchYeyuLianSaiAward", "cup001, league, btn_text_jl", "club.league.level = 5"},
}};
static const sample::NoWay kNoWay{{"MatchLiansaiHistoryPop"},
                                  "nothing opens it: the cup hub's honours list the champions"};
