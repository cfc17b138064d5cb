/*
 * Leads to the cure pop under the Manager account; the bed's button is tapped again at the end,
 * after btn_add and btn_zhiliao.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"InfirmaryPlayerCurePop",
     "StadiumSceneModify, infirmary, jinru, img_bed1/btn_jiuzhen, btn_add, btn_zhiliao, img_bed1/btn_jiuzhen", "",
     sample::Account::Manager},
}};
