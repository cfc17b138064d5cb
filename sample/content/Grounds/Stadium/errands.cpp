/*
 * Gives the infirmary an end time one hour ahead, then taps through to the pop that cancels it.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"StadiumCancelPop", "StadiumSceneModify, infirmary, quxiao", "club.grounds.ends.infirmary = now() + HOUR",
     sample::Account::Manager},
}};
