/*
 * Records that SocietyClubBiographyLayer cannot be reached, and why.
 */
#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{{"SocietyClubBiographyLayer"},
                                  "it is a frame without content, and no screen opens it"};
