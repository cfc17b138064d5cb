/*
 * Describes the way to FootballPopLayer, through activity icon 1004.
 */
#include "sample/tour/errands.h"

static const sample::Errands kLegendErrands{
    {{"FootballPopLayer", "ActivityLayer, icons>activityicon 1004, writeLegend_goto, lookBtn"}}};
