/*
 * Describes the route to one activity, with its club values and account.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"ActivityVipLayer", "ActivityLayer, activityicon 1001", "club.vip, club.vipDiamond = 0, 0",
     sample::Account::Manager},
}};
