/*
 * Gives the routes to the coach transfer pop-up and the awakening layer; the latter sets the first
 * coach's star to 7.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"CoachNewTransferShowPop",
     "lineup001, head coach, coach hall, coach_chakan, coaches>coach 20000002, "
     "coach_chuancheng, target, coaches>coach 20000028, btn_yulang"},
    {"CoachAwakeLayer", "lineup001, head coach, coach hall, coach_chakan, coaches>coach 20000002, coach_juexing",
     "club.coaches.list[1].star = 7"},
}};
