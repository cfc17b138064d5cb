/*
 * Plays six matches to reach the result: four rounds of the same five taps, then two more that
 * start without yjxr and next, with cseg between them.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"NewHaomenResult",  // six matches are left of his day
     "match001, modes>gf001, "
     "yjxr, next, kaishibisai, tiaoguo000, result jieshu000, "
     "yjxr, next, kaishibisai, tiaoguo000, result jieshu000, "
     "yjxr, next, kaishibisai, tiaoguo000, result jieshu000, "
     "yjxr, next, kaishibisai, tiaoguo000, result jieshu000, "
     "kaishibisai, tiaoguo000, result jieshu000, cseg, kaishibisai, tiaoguo000, result jieshu000"},
}};
