#include "sample/tour/errands.h"

static const sample::SideDoor kStars{"StarsLayer"};

static const sample::Errands kErrands{{
    {"StarsPrepareLayer", "@StarsLayer, preparation, country 3/choose, ok",
     "club.stars.phase = 'preparation' club.stars.country = 0"},
    {"StarsPreparePop", "@StarsLayer, preparation, match", "club.stars.phase = 'preparation'"},
}};
