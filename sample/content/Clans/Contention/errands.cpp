/*
 * Gives the way to StadiumHolderView, through field4 of the contention.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{
    {{"StadiumHolderView", "SocietyLayer, contention, jrzd, field4, position 1/lineup"}}};
