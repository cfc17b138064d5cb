#include "sample/tour/errands.h"

// A room needs some time to fill. Then its matches begin automatically.
static const sample::Errands kErrands{{
    {"CsFuzionMainLayer", "store, icons>storeicon 1009, goods list>融合赛徽章, 融合赛"},
    {"CsFuzionMatchLayer", "@CsFuzionMainLayer, room 1-0/signUp, ok"},
    {"CsFuzionEntryPop", "@CsFuzionMainLayer, room 1-0/signUp, ok, tiaoguo000, jieshu000"},
    {"CsFuzionMatchPop", "@CsFuzionMainLayer, room 1-0/signUp, ok, tiaoguo000, jieshu000"},
}};
