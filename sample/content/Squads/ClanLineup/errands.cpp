/*
 * Pairs the clan lineup layer with its comma-separated route of steps.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"ClanLineupLayer", "audit_stadium001, img_icon, zrgl, md, zs"},
}};
