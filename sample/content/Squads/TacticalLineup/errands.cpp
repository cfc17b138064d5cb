#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"TacticalRescruitLayer", "match001, modes>ta001", "club.campaign.stage = 0"},
}};
