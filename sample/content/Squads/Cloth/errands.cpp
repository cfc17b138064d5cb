#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"ClothNumberPop", "lineup001, kits, 顾长风"},
}};
static const sample::NoWay kNoWay{{"ClothDebrisListLayer"}, "only the legend merchant's trade asks for kit pieces"};
