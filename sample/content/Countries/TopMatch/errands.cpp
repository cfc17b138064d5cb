/*
 * Tabulates routes to the TopMatch layers, a class name beside comma-separated steps. Five rows
 * share the steps @WorldCupLayer, btn1, so the club.topMatch.stage set in the third string is what
 * tells them apart.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"TopMatchMainLayer", "@WorldCupLayer, btn1", "club.topMatch.stage = 1 club.topMatch.group = 0"},
    {"TopMatchRankLayer", "@WorldCupLayer, btn1, btn_rank", "club.topMatch.stage = 3"},
    {"TopMatchRulerPop", "@WorldCupLayer, btn1, btn_text_jl", "club.topMatch.stage = 1"},
    {"TopMatchYuSaiLayer", "@WorldCupLayer, btn1", "club.topMatch.stage = 2"},
    {"TopMatchXiaoZuLayer", "@WorldCupLayer, btn1", "club.topMatch.stage = 4"},
    {"TopMatchTaoTaiLayer", "@WorldCupLayer, btn1", "club.topMatch.stage = 5"},
    {"TopMatchJueSaiLayer", "@WorldCupLayer, btn1", "club.topMatch.stage = 6"},
}};
