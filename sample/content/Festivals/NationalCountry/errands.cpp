/*
 * Routes to the game, the choice of country and the awards, all through icon 1012.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"NationalCountryGameLayer", "ActivityLayer, icons>activityicon 1012, zhuweitiaozhan"},
    {"NationalCountryChoosePop", "ActivityLayer, icons>activityicon 1012, img_country"},
    {"NationalCountryAwardPop", "ActivityLayer, icons>activityicon 1012, awards"},
}};
