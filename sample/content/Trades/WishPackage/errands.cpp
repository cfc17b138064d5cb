/*
 * Describes the way to WishPackageChoosePop, through activity icon 1013.
 */
#include "sample/tour/errands.h"

static const sample::Errands kWishErrands{{{"WishPackageChoosePop", "ActivityLayer, icons>activityicon 1013, pro1"}}};
