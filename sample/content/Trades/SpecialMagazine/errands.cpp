/*
 * Describes the ways to three windows, all through activity icon 1044. The edit pop needs the
 * club's magazine data changed first.
 */
#include "sample/tour/errands.h"

static const sample::Errands kMagazineErrands{{
    {"SpecialMagazinePlayerLayer", "ActivityLayer, icons>activityicon 1044, img_card_bg"},
    {"SpecialMagazineRankPop", "ActivityLayer, icons>activityicon 1044, btn_rank"},
    {"SpecialMagazineEditPop", "ActivityLayer, icons>activityicon 1044, edit",
     "club.magazine.out, club.magazine.popularity = true, {[10030110] = 2210}"},
}};
