/*
 * Reaches the vote popup with the forecast phase set to 1.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"AsianCupVotePop", "ActivityLayer, icons>activityicon 1064, img_icon1", "club.forecast.phase = 1"},
}};
