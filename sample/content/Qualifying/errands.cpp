#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"QualifyingLineupLayer", "match001, qualifying1, match"},  // when the time is up, the players are picked for him
}};
