/*
 * Three routes through @WorldCupLayer and btn2; the last two go one step further.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"ClassReviewLayer", "@WorldCupLayer, btn2"},
    {"ClassReviewMatchLayer", "@WorldCupLayer, btn2, huigu"},
    {"ClassReviewAwardPop", "@WorldCupLayer, btn2, awards"},
}};
