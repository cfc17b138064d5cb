/*
 * Pairs three anchor screens with their steps from WorldCupLayer; the ranking also needs a status
 * set.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"WorldCupAnchorMainLayer", "@WorldCupLayer, btn4, praise"},
    {"WorldCupAnchorBuyPop", "@WorldCupLayer, btn4, songliwu, gift 3"},
    {"WorldCupAnchorRankLayer", "@WorldCupLayer, btn4, settled 2/anchor", "club.anchors.status = 2"},
}};
