/*
 * Names the stars layer as a side door and gives routes into its preparation and finals, each with
 * the phase set first. A country of 0 leaves the choice still to be made.
 */
#include "sample/tour/errands.h"

static const sample::SideDoor kStars{"StarsLayer"};

static const sample::Errands kErrands{{
    {"StarsPrepareLayer", "@StarsLayer, preparation, country 3/choose, ok",
     "club.stars.phase = 'preparation' club.stars.country = 0"},
    {"StarsPreparePop", "@StarsLayer, preparation, match", "club.stars.phase = 'preparation'"},
    // Puts the finals at their last level, whatever day it is.
    {"StarsMatchViewLayer", "@StarsLayer, finals, day before, replay",
     "club.stars.phase = 'finals' "
     "club.finals.stars = 7 - select(2, season{rounds = 6, season = 1, round = 1, time = '19:04'})"},
}};
