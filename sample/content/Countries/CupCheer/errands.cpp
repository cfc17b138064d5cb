/*
 * Gives the steps that lead from each hub to its cheer award layer.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"CsCheerAwardLayer", "@CsEuroCupLayer, cheering, enter, awards"},
    {"StarsCheerAwardLayer", "@StarsLayer, cheering, enter, awards"},
}};
