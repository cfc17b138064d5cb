/*
 * Gives the steps from the lineup to the bond's gift pop-up.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"FetterGiftPop", "lineup001, 陈啸天, fetter, tshg, btn_text_yjxz1, queding, tupo"},
}};
