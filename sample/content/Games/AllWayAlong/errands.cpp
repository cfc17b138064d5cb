/*
 * Maps five class names to routes that all start at @WorldCupLayer and go through btn3.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"AllWayAlongLayer", "@WorldCupLayer, btn3"},
    {"AWAVotePop", "@WorldCupLayer, btn3, btn_vote"},
    {"AWAMyVotePop", "@WorldCupLayer, btn3, btn_my_vote"},
    {"AWAGetSealPop", "@WorldCupLayer, btn3, btn_seal"},
    {"AWAAwardPop", "@WorldCupLayer, btn3, awards"},
}};
