/*
 * Routes to two draw popups, both through icons on ActivityLayer.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"RioGoldPop", "ActivityLayer, icons>activityicon 1049, deal one, complete"},
    {"FlipJoyGetPop", "ActivityLayer, icons>activityicon 1021, img_bg, lingqu"},
}};

// Marks the wheel as having no route; its screen opens it by door name instead.
static const sample::NoWay kNoWheel{{"ActivityDaZhuanPanLayer"}, "no hub has an icon for the big wheel"};
