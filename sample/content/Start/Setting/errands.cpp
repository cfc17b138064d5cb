/*
 * States why the tour has no errand for the download layer.
 */
#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{{"ResourcesDownloadLayer"},
                                  "the package of the story arrives at once in a tour, so that it closes unseen"};
