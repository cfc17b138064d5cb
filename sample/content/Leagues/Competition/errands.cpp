#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{{"FuzionBracket"},
                                  "the sample's frame round a bracket whose competition has no screen"};
