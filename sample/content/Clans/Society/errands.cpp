#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{{"SocietyClubBiographyLayer"}, "it has no content yet, and no screen opens it"};
