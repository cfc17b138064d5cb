#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"RioGoldPop", "ActivityLayer, icons>activityicon 1049, deal one, complete"},
}};

static const sample::NoWay kNoWheel{{"ActivityDaZhuanPanLayer"}, "no hub has an icon for the big wheel"};
