/*
 * Two routes through the advertising centre that part after jinru, one going to brand 1 and the
 * other to brand 5.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"AdvertiseNegotiationsPop",
     "StadiumSceneModify, grounds>advertising centre, jinru, btn_lqzz, brand 1/img_bg, btn_sign, btn_qy, ok, btn_tp"},
    {"AdvertisePublicWelfareLayer",
     "StadiumSceneModify, grounds>advertising centre, jinru, btn_ppxy, brand 5/img_bg, btn_sign"},
}};
