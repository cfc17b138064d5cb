#include "sample/tour/errands.h"

// No screen leads to the hub.
static const sample::Errands kErrands{{
    {"WorldCupLayer", "@WorldCupLayer"},
    {"WorldCupGetCupPop", "@WorldCupLayer, btn_zhuli", "club.worldCup.level = 0 club.worldCup.points = 0"},
    {"WorldCupGiftListLayer", "@WorldCupLayer, btn_text_lpz", "club.worldCup.shop = 3"},
    {"RecruitShow", "@WorldCupLayer, btn_text_lpz, buy 2"},
    {"WorldGoldenEgg", "@WorldCupLayer, btn6, goldenEgg_3/egg"},
}};
