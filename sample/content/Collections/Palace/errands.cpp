/*
 * Gives the ways to two screens, both through the palace.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"GuideGloryAidPlayerList", "more, GuideMainLayer, palace, aid, add"},
    {"GuideGloryChoosePop", "more, GuideMainLayer, palace, club 20101, slot 1/head"},
}};
