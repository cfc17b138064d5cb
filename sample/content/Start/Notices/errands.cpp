/*
 * States why the tour has no errand for the folded board.
 */
#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{{"FoldedAffichePop"}, "the notice board that opens shows its notices whole"};
