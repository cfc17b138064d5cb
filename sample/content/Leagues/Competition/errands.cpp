/*
 * States that FuzionBracket is reached by no taps, and why.
 */
#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{{"FuzionBracket"},
                                  "only the sample's frame round the bracket: the fuzion shows another one"};
