/*
 * Describes the ways to two windows, both through activity icon 1039.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"LegendMerchantTradePop", "ActivityLayer, icons>activityicon 1039, jiaoyi"},
    {"ClothDebrisListLayer", "ActivityLayer, icons>activityicon 1039, place 3, jiaoyi, choose"},
}};
